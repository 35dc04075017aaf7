/*
 * Drives the pop-up as a user would, by pressing an option, with the device's pickers replaced by
 * mocks. It checks what the pop-up's screen is told and which alerts appear for files that are
 * taken, refused or not chosen at all. One array collects both callbacks, so the order of the
 * calls is checked too.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { UIElementsProvider } from '@/components/ui/UIElements';
import { showAlert } from '@/platform/alerts';
import { pickFiles } from '@/platform/files';
import { CommonBugFender } from '@/platform/logging';
import { pickPhotos } from '@/platform/photos';
import { UploadPrescriptionPopUp } from './UploadPrescriptionPopUp';

jest.mock('@/platform/alerts', () => ({ showAlert: jest.fn() }));
// Reading gives back the address, so the expected content of a file is simply "of" and its name.
jest.mock('@/platform/files', () => ({ pickFiles: jest.fn(), readBase64: async (uri: string) => uri }));
jest.mock('@/platform/logging');
jest.mock('@/platform/photos', () => ({
  pickPhotos: jest.fn(),
  // Shrinking leaves the size as it is, so the sizes in the table below reach the check unchanged.
  shrinkPhoto: async (file: object) => file,
}));

const file = (name: string, size = 1000) => ({ uri: `of ${name}`, name, type: '', size });
/**
 * A photo loses its own name and gets IMG_ with a number from 20000000 to 20089999.
 */
const photo = {
  fileType: 'jpg',
  base64: 'of photo.jpg',
  title: expect.stringMatching(/^IMG_200[0-8]\d{4}$/),
};
const LARGEST = 25_000_000;

const size = 'Invalid File Size. File size must be less than 25MB.';
const type = 'Invalid File Type. File type must be PDF.';

/**
 * The files are handed over before the pop-up asks to be closed.
 */
const taken = (...phyPrescriptionsProp: object[]) => ({
  alerts: [],
  calls: [{ type: 'Gallery', phyPrescriptionsProp }, 'closed'],
});
const refused = (...alert: string[]) => ({ alerts: [alert], calls: [] });
const pdf = (title: string) => ({ title, fileType: 'pdf', base64: `of ${title}` });

/** Gives what the pop-up's screen is told. */
async function choose(option: string, files: ReturnType<typeof file>[]) {
  const calls: unknown[] = [];
  jest.mocked(option === 'Upload PDF' ? pickFiles : pickPhotos).mockResolvedValueOnce(files);
  await render(
    <UIElementsProvider>
      <UploadPrescriptionPopUp
        isVisible
        prescriptionCallBack={(picked) => calls.push(picked)}
        onClosePopUp={() => calls.push('closed')}
      />
    </UIElementsProvider>,
  );
  await fireEvent.press(screen.getByText(option));
  return calls;
}

// The limits differ at the edge: a photo of exactly 25,000,000 bytes passes, a document of that
// size does not. One unfit document refuses the whole choice, and the ending may be in capitals.
test.each([
  ['Photo Library', [file('photo.jpg', LARGEST)], taken(photo)],
  ['Photo Library', [file('photo.jpg', LARGEST + 1)], refused('Note!', size)],
  ['Upload PDF', [file('a.PDF'), file('b.pdf')], taken(pdf('a.PDF'), pdf('b.pdf'))],
  ['Upload PDF', [file('a.pdf'), file('b.pdf', LARGEST)], refused('Uh oh.. :(', size)],
  ['Upload PDF', [file('a.pdf'), file('b.png')], refused('Uh oh.. :(', type)],
])('%s: %j', async (option, files, outcome) => {
  // Clearing gives the mock a new list of calls, so the list is taken after it; it then fills as
  // alerts are shown.
  const { calls: alerts } = jest.mocked(showAlert).mockClear().mock;
  const calls = await choose(option, files);
  await waitFor(() => expect({ alerts, calls }).toEqual(outcome));
});

test.each([
  ['Photo Library', 'UploadPrescriptionPopUp_onClickGallery'],
  ['Upload PDF', 'SubmittedPrescription_onClickGallery'],
])('%s: records that nothing was chosen, and stays open', async (option, issue) => {
  const calls = await choose(option, []);
  // Waiting for the record first matters: straight after the press, the empty list of calls would
  // prove nothing.
  await waitFor(() => expect(CommonBugFender).toHaveBeenLastCalledWith(issue, expect.any(Error)));
  expect(calls).toEqual([]);
});
