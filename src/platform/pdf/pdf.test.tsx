import { render, screen } from '@testing-library/react-native';
import { File } from 'expo-file-system';
import { Pdf } from '.';

test('documents that show side by side are never written over each other', async () => {
  const remove = jest.fn();
  const download = jest
    .mocked(File.downloadFileAsync)
    .mockImplementation(
      async (url) => ({ base64: async () => btoa(url), delete: remove }) as unknown as File,
    );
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
  const places = download.mock.calls.map(([, { uri }]) => uri);
  expect(new Set(places).size).toBe(urls.length);
  // No document stays on the device.
  expect(remove).toHaveBeenCalledTimes(urls.length);
});
