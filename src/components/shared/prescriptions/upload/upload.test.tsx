/*
 * Tests the upload popup together with the picking code behind it, with the alerts, files, photos
 * and logging of the platform mocked. The first two tests call refusalOf and fileNameOf directly;
 * the others render the popup, start a choice through its ref handle or a press, and check what
 * reaches onResponse, showAlert or CommonBugFender. The mocks are shared by the whole module, so
 * call counts can carry over from one test to the next; tests that count the calls of pickFiles
 * reset it first.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { showAlert } from '@/platform/alerts';
import { pickFiles, readBase64 } from '@/platform/files';
import { CommonBugFender } from '@/platform/logging';
import { pickPhotos } from '@/platform/photos';
import { fileNameOf, refusalOf } from './pick';
import { UploadPrescriprionPopup, type UploadHandle } from './UploadPrescriprionPopup';

jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));
// Reading gives back the uri itself, so the expected base64 of a file can be told from its name.
jest.mock('@/platform/files', () => ({
  pickFiles: jest.fn(),
  readBase64: jest.fn(async (uri: string) => uri),
}));
jest.mock('@/platform/logging');
jest.mock('@/platform/photos', () => ({
  pickPhotos: jest.fn(),
  // The file comes back unshrunk, and with it its uri, which readPicked then reads.
  shrinkPhoto: async (file: object) => file,
}));

/**
 * The empty type leaves it to the ending of the name whether a file counts as a PDF.
 */
const file = (name: string, size = 1000) => ({ uri: `of ${name}`, name, type: '', size });

// Held and new files count together against the limit of 10: 9 + 1 passes, 9 + 2 = 11 is refused.
// For pictures the size limit is itself allowed, and a single file above it refuses them all.
test.each([
  ['as many as go together', 9, [1], undefined],
  ['one too many', 9, [1, 1], 'Please upload not more than 10 files!'],
  ['as large as can be', 0, [25_000_000], undefined],
  [
    'one too large beside a small one',
    0,
    [1, 25_000_001],
    'Invalid File Size. File size must be less than 25MB.',
  ],
])('pictures that are %s', (_, held, sizes, refusal) => {
  // The names do not matter here: refusalOf looks at sizes and number alone, and without its third
  // argument it applies the rule for pictures.
  const files = sizes.map((size) => file('a.pdf', size));
  expect(refusalOf(files, held)).toBe(refusal);
});

// Only a known ending is cut, in upper or lower case, so ".v2" survives; the new ending follows
// fileType, not the old name.
test('a file is stored under one extension', () => {
  expect(fileNameOf({ title: 'report.v2.PDF', fileType: 'pdf' })).toBe('report.v2.pdf');
  expect(fileNameOf({ title: 'scan.png', fileType: 'jpg' })).toBe('scan.jpg');
  expect(fileNameOf({ title: 'IMG_20000001', fileType: 'jpg' })).toBe('IMG_20000001.jpg');
});

test('asks a hidden popup for files, refuses what is too large, and goes on', async () => {
  const handle = createRef<UploadHandle>();
  const onResponse = jest.fn();
  await render(<UploadPrescriprionPopup ref={handle} onResponse={onResponse} />);
  const choose = async (option: string) => {
    // The call throws while the ref is still null, and waitFor then tries again.
    await waitFor(() => handle.current!.onPressGallery());
    await userEvent.press(await screen.findByText(option));
  };

  // The only document is over the limit, so no small one can take it along and the choice is
  // refused.
  jest.mocked(pickFiles).mockResolvedValueOnce([file('a.pdf', 30_000_000)]);
  await choose('Upload Pdf');
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Note!', expect.stringContaining('25MB')));

  // The same 30,000,000 bytes pass now, because a.pdf with 1000 is small enough for both. The PNG
  // goes out as "jpg" but keeps its name as title, as documents do.
  jest.mocked(pickFiles).mockResolvedValueOnce([file('a.pdf'), file('b.png', 30_000_000)]);
  await choose('Upload Pdf');
  await waitFor(() => expect(onResponse).toHaveBeenCalledTimes(1));
  expect(onResponse).toHaveBeenLastCalledWith(
    'CAMERA_AND_GALLERY',
    [
      { title: 'a.pdf', fileType: 'pdf', base64: 'of a.pdf' },
      { title: 'b.png', fileType: 'jpg', base64: 'of b.png' },
    ],
    'Gallery',
  );

  // A picture from the gallery loses its own name and gets a random title.
  jest.mocked(pickPhotos).mockResolvedValueOnce([file('photo.jpeg')]);
  await choose('Photo Library');
  await waitFor(() => expect(onResponse).toHaveBeenCalledTimes(2));
  // The number lies between 20,000,000 and 20,089,999, hence "200" and five more digits.
  expect(onResponse.mock.lastCall![1][0].title).toMatch(/^IMG_200\d{5}$/);
});

test('more can be chosen while large files are still being read', async () => {
  const handle = createRef<UploadHandle>();
  const onResponse = jest.fn();
  await render(<UploadPrescriprionPopup ref={handle} onResponse={onResponse} />);
  // The first read stays open until finishReading is called; later reads fall back to the mock
  // that returns the uri.
  const { promise: content, resolve: finishReading } = Promise.withResolvers<string>();
  jest.mocked(readBase64).mockReturnValueOnce(content);
  jest
    .mocked(pickFiles)
    .mockReset()
    .mockResolvedValueOnce([file('large.pdf')])
    .mockResolvedValueOnce([file('small.pdf')]);
  await act(() => handle.current!.onBrowseClicked());
  // Once the read has begun, the system's chooser is done and the next choice is let in; an
  // earlier second call would be ignored.
  await waitFor(() => expect(readBase64).toHaveBeenLastCalledWith('of large.pdf'));
  await act(() => handle.current!.onBrowseClicked());
  await waitFor(() => expect(onResponse).toHaveBeenCalledTimes(1));
  await act(() => finishReading('content'));
  await waitFor(() => expect(onResponse).toHaveBeenCalledTimes(2));
  // The answers arrive in the order in which reading ends, not in the order of choosing.
  expect(onResponse.mock.calls.map(([, [{ title }]]) => title)).toEqual(['small.pdf', 'large.pdf']);
});

test('records a choice that was given up, and no document that could not be read', async () => {
  const handle = createRef<UploadHandle>();
  await render(<UploadPrescriprionPopup ref={handle} onResponse={jest.fn()} />);
  // The picker opens only after a short pause, so its call has to be waited for. The expected
  // number counts from the last mockReset.
  const browse = async (times: number) => {
    await waitFor(() => handle.current!.onBrowseClicked());
    await waitFor(() => expect(pickFiles).toHaveBeenCalledTimes(times));
  };
  // A failed choice of documents alerts the user but leaves no record.
  jest.mocked(pickFiles).mockReset().mockRejectedValueOnce(new Error('No such file'));
  await browse(1);
  await waitFor(() => expect(showAlert).toHaveBeenLastCalledWith('Uh oh.. :(', expect.anything()));
  expect(CommonBugFender).not.toHaveBeenCalled();

  // An empty list means that the user gave up: it is recorded as an error under the tag of the
  // document picker.
  jest.mocked(pickFiles).mockResolvedValueOnce([]);
  await browse(2);
  await waitFor(() => expect(CommonBugFender).toHaveBeenCalledTimes(1));
  expect(CommonBugFender).toHaveBeenCalledWith('UploadPrescriprionPopup_onClickGallery 1', expect.any(Error));
});

// A press on the backdrop must leave onClickClose uncalled, and the cross must call it exactly
// once.
test('only its cross closes the panel of the health records', async () => {
  const onClickClose = jest.fn();
  await render(
    <UploadPrescriprionPopup isVisible phrUpload onClickClose={onClickClose} onResponse={jest.fn()} />,
  );
  await userEvent.press(screen.getByTestId('overlay-backdrop'));
  expect(onClickClose).not.toHaveBeenCalled();
  await userEvent.press(screen.getByTestId('button-closeRecords'));
  expect(onClickClose).toHaveBeenCalledTimes(1);
});
