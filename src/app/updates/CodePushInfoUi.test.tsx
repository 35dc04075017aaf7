import { fireEvent, render, screen } from '@testing-library/react-native';
import { restartApp } from '@/platform/updates';
import { CodePushInfoUi, type CodePushInfo } from './CodePushInfoUi';

jest.mock('@/platform/updates', () => ({ restartApp: jest.fn(async () => {}) }));

test.each<[string, CodePushInfo]>([
  ['Downloading updates... ', { syncStatus: 'DOWNLOADING_PACKAGE' }],
  [
    'Downloading updates... 1.00 / 1.50 MB',
    {
      syncStatus: 'DOWNLOADING_PACKAGE',
      downloadProgress: { receivedBytes: 1_048_576, totalBytes: 1_572_864 },
    },
  ],
])('shows "%s" and offers no restart', async (title, codePushInfo) => {
  await render(<CodePushInfoUi codePushInfo={codePushInfo} />);
  expect(screen.getByText(title, { normalizer: (text) => text })).toBeTruthy();
  expect(screen.queryByText('RESTART')).toBeNull();
});

test.each<CodePushInfo>([
  {},
  { syncStatus: 'CHECKING' },
  { syncStatus: 'UP_TO_DATE', downloadProgress: { receivedBytes: 1, totalBytes: 1 } },
])('shows nothing for %j', async (codePushInfo) => {
  await render(<CodePushInfoUi codePushInfo={codePushInfo} />);
  expect(screen.toJSON()).toBeNull();
});

test('an installed update starts with the next start, which the row offers', async () => {
  await render(<CodePushInfoUi codePushInfo={{ syncStatus: 'UPDATE_INSTALLED' }} />);
  expect(screen.getByText("We've finished downloading an update")).toBeTruthy();
  await fireEvent.press(screen.getByText('RESTART'));
  expect(restartApp).toHaveBeenCalledTimes(1);
});
