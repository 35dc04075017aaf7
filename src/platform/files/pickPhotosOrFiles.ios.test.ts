/*
 * Presses each button of the alert in turn and checks whose files come back, with the alert and
 * both pickers mocked.
 */
import { showAlert } from '@/platform/alerts';
import { pickPhotos } from '@/platform/photos';
import { pickFiles } from '.';
import { pickPhotosOrFiles } from './pickPhotosOrFiles';

jest.mock('@/platform/alerts');
jest.mock('@/platform/photos');
// The code under test imports `pickFiles` from this same index, so the mock reaches it there.
jest.mock('.');

const file = (name: string) => ({ uri: name, name, type: '', size: 1 });

test.each([
  ['Photo Library', ['photo.jpg']],
  ['Files', ['scan.pdf']],
  ['Cancel', []],
])('%s leads to %j', async (choice, names) => {
  jest.mocked(pickPhotos).mockResolvedValue([file('photo.jpg')]);
  jest.mocked(pickFiles).mockResolvedValue([file('scan.pdf')]);
  jest
    .mocked(showAlert)
    .mockImplementationOnce((_title, _message, buttons) =>
      buttons!.find(({ text }) => text === choice)!.onPress!(),
    );
  expect((await pickPhotosOrFiles()).map(({ name }) => name)).toEqual(names);
});
