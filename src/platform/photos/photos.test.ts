/*
 * Runs takePhoto and shrinkPhoto against mocked Expo modules and a mocked alert, so that neither a
 * camera nor a user is needed. The first test plays both answers to the offer of an earlier photo,
 * the second looks at the limits that reach the image manipulator.
 */
import { ImageManipulator } from 'expo-image-manipulator';
import { getPendingResultAsync, launchCameraAsync, type ImagePickerResult } from 'expo-image-picker';
import { showAlert } from '@/platform/alerts';
import { shrinkPhoto, takePhoto } from '.';

jest.mock('@/platform/alerts');
jest.mock('expo-image-picker', () => ({ getPendingResultAsync: jest.fn(), launchCameraAsync: jest.fn() }));

jest.mock('expo-image-manipulator', () => {
  const picture = { saveAsync: async () => ({ uri: 'file:///small.jpg' }) };
  return {
    ImageManipulator: { manipulate: jest.fn(() => ({ renderAsync: async () => picture })) },
    SaveFormat: {},
  };
});

const taken = (uri: string) =>
  ({ canceled: false, assets: [{ uri, width: 1, height: 1 }] }) satisfies ImagePickerResult;

test.each([
  ['USE IT', 'file:///before.jpg'],
  ['TAKE A NEW ONE', 'file:///new.jpg'],
])('a photo that outlived the application is offered: %s', async (choice, uri) => {
  jest.mocked(getPendingResultAsync).mockResolvedValueOnce(taken('file:///before.jpg'));
  jest.mocked(launchCameraAsync).mockResolvedValueOnce(taken('file:///new.jpg'));
  // takePhoto waits until a button of the alert is pressed, so the mock presses the chosen one at
  // once; without it the promise would never settle.
  jest
    .mocked(showAlert)
    .mockImplementationOnce((_title, _message, buttons) =>
      buttons!.find(({ text }) => text === choice)!.onPress!(),
    );
  // The assets above carry no fileName, which filesOf turns into an empty name.
  expect(await takePhoto()).toEqual([expect.objectContaining({ uri, name: '' })]);
});

test('a photo that is sent smaller is never held whole, since ten of them may be read at once', async () => {
  const photo = { uri: 'file:///large.jpg', name: 'large.jpg', type: 'image/jpeg', size: 9 };
  expect(await shrinkPhoto(photo, 2096, 0.5)).toMatchObject({ uri: 'file:///small.jpg' });
  expect(ImageManipulator.manipulate).toHaveBeenCalledWith(photo.uri, { maxWidth: 2096, maxHeight: 2096 });
});
