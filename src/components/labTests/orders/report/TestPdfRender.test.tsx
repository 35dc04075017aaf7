/*
 * Runs the report screen with the device's file functions mocked, covering a slow share, a
 * download and a missing report. The steps of the first test build on one another: openFile is
 * called once by the share and a second time by the download, so their order matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import * as device from '@/platform/files';
import * as toast from '@/platform/toast';
import { showTo } from '../../../../../jest/showScreen';
import { toldBy } from '../../../../../jest/showWidget';
import { TestPdfRender } from './TestPdfRender';

jest.mock('@/platform/files', () => ({
  fetchToShare: jest.fn(),
  saveFile: jest.fn(),
  shareFile: jest.fn(),
  openFile: jest.fn(),
}));
const { fetchToShare, saveFile, shareFile, openFile } = jest.mocked(device);
const file = { uri: 'file:///x', name: 'x', type: '', size: 1 };

const order = { displayId: 340, orderStatus: 'ORDER_COMPLETED', labReportURL: 'https://files.test/a b.pdf' };

/**
 * Page copies the loading flag out of the context into this variable, where the test can read it
 * without looking for a spinner.
 */
let isWaiting = false;

function Page() {
  const { loading } = useUIElements();
  useEffect(() => {
    isWaiting = loading;
  });
  return <TestPdfRender />;
}

test('fetches a slow report once to share it, and lets the user go on meanwhile', async () => {
  const mobile = '9800000575';
  // Keeps the resolver of the pending fetch, so the test decides when the report arrives.
  let arrive: (saved: typeof file) => void = () => {};
  fetchToShare.mockImplementation(
    () =>
      new Promise((resolve) => {
        arrive = resolve;
      }),
  );
  await showTo(mobile, Page, { uri: order.labReportURL, order });
  // Both presses happen while the fetch is pending. The loader goes away each time although no
  // file has come, which is the limit on waiting at work.
  for (let press = 0; press < 2; press++) {
    await fireEvent.press(screen.getByTestId('button-Share'));
    expect(isWaiting).toBe(true);
    await waitFor(() => expect(isWaiting).toBe(false));
  }
  // Comparing the whole list of calls proves both the arguments and that two presses made one
  // fetch. The space in the report's address is gone by then.
  expect(fetchToShare.mock.calls).toEqual([['https://files.test/ab.pdf', 'Velorahub_340_labreport.pdf']]);
  // The refused share must fall back to openFile, hence one call of each after the file arrives.
  shareFile.mockRejectedValue(new Error('No application takes it'));
  await act(async () => arrive(file));
  expect(shareFile).toHaveBeenCalledTimes(1);
  expect(openFile).toHaveBeenCalledTimes(1);
  await toldBy(mobile, 'Diagnostic view reports', {
    Action: 'SHARE',
    'Order id': '340',
    'Report generated': 'Yes',
  });

  const notice = jest.spyOn(toast, 'showToast').mockImplementation(() => {});
  saveFile.mockResolvedValue(file);
  await fireEvent.press(screen.getByTestId('button-Download'));
  await waitFor(() => expect(openFile).toHaveBeenCalledTimes(2));
  expect(notice).toHaveBeenCalledWith('File is downloading..');
  expect(saveFile.mock.lastCall?.[1]).toMatch(/^Velorahub_340_labreport_complete_\d+\.pdf$/);
});

test.each(['Share', 'Download'])('says that there is no report yet (%s)', async (action) => {
  // Clears the calls counted in earlier tests, without which the checks for no call would fail.
  jest.clearAllMocks();
  await showTo('9800000576', TestPdfRender, { uri: '', order: { displayId: 341 } });
  await fireEvent.press(screen.getByTestId(`button-${action}`));
  await screen.findByText('Something went wrong.');
  expect(fetchToShare).not.toHaveBeenCalled();
  expect(saveFile).not.toHaveBeenCalled();
});
