import { getPendingResultAsync, launchCameraAsync, type ImagePickerResult } from 'expo-image-picker';
import { showAlert } from '@/platform/alerts';
import { takePhoto } from '.';

jest.mock('@/platform/alerts');
jest.mock('expo-image-picker', () => ({ getPendingResultAsync: jest.fn(), launchCameraAsync: jest.fn() }));

const taken = (uri: string) =>
  ({ canceled: false, assets: [{ uri, width: 1, height: 1 }] }) satisfies ImagePickerResult;

test.each([
  ['USE IT', 'file:///before.jpg'],
  ['TAKE A NEW ONE', 'file:///new.jpg'],
])('a photo that outlived the application is offered: %s', async (choice, uri) => {
  jest.mocked(getPendingResultAsync).mockResolvedValueOnce(taken('file:///before.jpg'));
  jest.mocked(launchCameraAsync).mockResolvedValueOnce(taken('file:///new.jpg'));
  jest
    .mocked(showAlert)
    .mockImplementationOnce((_title, _message, buttons) =>
      buttons!.find(({ text }) => text === choice)!.onPress!(),
    );
  expect(await takePhoto()).toEqual([expect.objectContaining({ uri, name: '' })]);
});
