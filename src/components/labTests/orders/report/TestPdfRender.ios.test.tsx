/*
 * Checks that sharing on an iPhone opens the fetched report in the preview and leaves the share
 * sheet alone.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as device from '@/platform/files';
import { showTo } from '../../../../../jest/showScreen';
import { TestPdfRender } from './TestPdfRender';

jest.mock('@/platform/files', () => ({ fetchToShare: jest.fn(), shareFile: jest.fn(), openFile: jest.fn() }));
const { fetchToShare, shareFile, openFile } = jest.mocked(device);

test('an iPhone shares a report from its preview', async () => {
  fetchToShare.mockResolvedValue({ uri: 'file:///x', name: 'x', type: '', size: 1 });
  await showTo('9800096110', TestPdfRender, { uri: 'https://files.test/a.pdf', order: { displayId: 342 } });
  await fireEvent.press(screen.getByTestId('button-Share'));
  // The press returns before the file has been fetched and handed over, so the call is waited for;
  // checking shareFile earlier would prove nothing.
  await waitFor(() => expect(openFile).toHaveBeenCalledTimes(1));
  expect(shareFile).not.toHaveBeenCalled();
});
