import {
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';
import type { LocalFile } from '@/platform/files/types';

/** `quality` from 0 to 1; with `crop` the phone lets the user cut the picture. */
type Options = { quality?: number; crop?: boolean };

const optionsOf = ({ quality = 1, crop = false }: Options): ImagePickerOptions => ({
  mediaTypes: ['images'],
  quality,
  allowsEditing: crop,
});

const filesOf = ({ assets }: ImagePickerResult): LocalFile[] =>
  (assets ?? []).map(({ uri, fileName, mimeType = 'image/jpeg', fileSize = 0 }) => ({
    uri,
    name: fileName || `photo.${mimeType.split('/')[1]}`,
    type: mimeType,
    size: fileSize,
  }));

/** The picture taken with the camera; none when the user changed their mind. Asks for the camera itself. */
export const takePhoto = async (options: Options = {}) =>
  filesOf(await launchCameraAsync(optionsOf(options)));

export const pickPhotos = async ({ most = 1, ...options }: Options & { most?: number } = {}) =>
  filesOf(
    await launchImageLibraryAsync({
      ...optionsOf(options),
      allowsMultipleSelection: most > 1,
      selectionLimit: most,
    }),
  );
