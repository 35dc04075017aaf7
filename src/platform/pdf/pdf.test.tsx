/*
 * Checks both ways of showing a PDF on the phone. The mocked download gives back the encoded URL
 * as its content, so the address a web view receives tells which document it holds. The first test
 * looks at whole documents and their temporary files; the second plays the web view's part and
 * fires its events by hand to move the queue of pages along.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { File } from 'expo-file-system';
import { Pdf } from '.';
import { PageDrawer } from './PageDrawer';

test('documents that show side by side are never written over each other', async () => {
  const remove = jest.fn();
  const download = jest
    .mocked(File.downloadFileAsync)
    .mockImplementation(
      async (url) => ({ base64: async () => btoa(url), delete: remove }) as unknown as File,
    );
  // Both addresses end in the same file name, so names taken from them would collide.
  const urls = ['https://files.example/1/report.pdf', 'https://files.example/2/report.pdf'];
  await render(
    <>
      {urls.map((url) => (
        <Pdf key={url} url={url} width={100} />
      ))}
    </>,
  );
  const shown = await screen.findAllByTestId('PdfDom');
  expect(shown.map(({ props }) => props.url)).toEqual(
    urls.map((url) => `data:application/pdf;base64,${btoa(url)}`),
  );
  // The second argument of a download is its target file. The set drops duplicates, so its size is
  // 2 only if the targets differ.
  const places = download.mock.calls.map(([, { uri }]) => uri);
  expect(new Set(places).size).toBe(urls.length);
  // No document stays on the device.
  expect(remove).toHaveBeenCalledTimes(urls.length);
});

test('one web view draws the first pages of all documents, and each shows its own', async () => {
  // The failure comes while fetching, before the web view gets anything, so the queue has to pass
  // this order without an event.
  jest.mocked(File.downloadFileAsync).mockImplementation(async (url) => {
    if (url.endsWith('gone')) throw new Error('404');
    return { base64: async () => btoa(url), delete: () => {} } as unknown as File;
  });
  const [onLoaded, onFailed] = [jest.fn(), jest.fn()];
  await render(
    <>
      {['one', 'gone', 'two'].map((url) => (
        <Pdf
          key={url}
          url={url}
          width={100}
          page={1}
          onLoaded={() => onLoaded(url)}
          onFailed={() => onFailed(url)}
        />
      ))}
      <PageDrawer />
    </>,
  );
  // The drawer hides its view from accessibility, which queries skip by default. `getByTestId`
  // also throws on more than one match, which proves that there is a single web view.
  const view = () => screen.getByTestId('PdfDom', { includeHiddenElements: true });
  const isAt = (name: string) =>
    waitFor(() => expect(view().props.url).toBe(`data:application/pdf;base64,${btoa(name)}`));
  const draw = (uri: string, turn: unknown) => fireEvent(view(), 'picture', { uri, aspectRatio: 0.7 }, turn);

  await isAt('one');
  // Kept for the late event below: "one" has turn 1 and "two" gets turn 2, as "gone" never reaches
  // the view. An answer that still carries 1 is then ignored.
  const { turn } = view().props;
  await draw('data:one', turn);
  await isAt('two');
  // What the last page had to say comes late.
  await draw('data:one again', turn);
  expect(onLoaded.mock.calls).toEqual([['one']]);
  await draw('data:two', view().props.turn);
  expect(onLoaded.mock.calls).toEqual([['one'], ['two']]);
  expect(onFailed.mock.calls).toEqual([['gone']]);
  // With every order answered the queue is empty, and the drawer gives up its web view.
  expect(screen.queryByTestId('PdfDom', { includeHiddenElements: true })).toBeNull();
});
