/*
 * Checks with mocked platform modules that pickDocument converts HEIC and HEIF files, and keeps
 * the original where conversion fails.
 */
import { DOC_TYPE } from '@/graphql/enums/help';
import { pickFiles } from '@/platform/files';
import { shrinkPhoto } from '@/platform/photos';
import { pickDocument } from './pickDocument';

jest.mock('@/platform/files', () => ({ pickFiles: jest.fn() }));
jest.mock('@/platform/photos', () => ({ shrinkPhoto: jest.fn() }));

test('a photo that the help desk could not open is sent as a JPEG, if the phone can convert it', async () => {
  const photo = { uri: 'a', name: 'IMG_1.HEIC', type: '', size: 9 };
  // The first photo is recognised by its extension, as its type is empty, and the scan by its
  // type; the PNG never reaches shrinkPhoto.
  const others = [
    { uri: 'b', name: 'scan', type: 'image/heif', size: 9 },
    { uri: 'c', name: 'card.png', type: 'image/png', size: 9 },
  ];
  jest.mocked(pickFiles).mockResolvedValue([photo, ...others]);
  // Files are converted in list order, so the one success goes to the photo and the rejection to
  // the scan.
  jest
    .mocked(shrinkPhoto)
    .mockResolvedValueOnce({ ...photo, uri: 'jpeg', type: 'image/jpeg', size: 0 })
    .mockRejectedValue(new Error('This browser reads no such pictures'));
  expect(await pickDocument(DOC_TYPE.IMAGE)).toEqual([
    { uri: 'jpeg', name: 'IMG_1.jpg', type: 'image/jpeg', size: 0 },
    ...others,
  ]);
});
