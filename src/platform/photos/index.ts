import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getPendingResultAsync,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';
import { showAlert } from '@/platform/alerts';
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
    // Photos from an iPhone's camera have none.
    name: fileName ?? '',
    type: mimeType,
    size: fileSize,
  }));

/** Whether the camera may be used. Asks the user, unless they have decided for good. */
export const askForCamera = async () => (await requestCameraPermissionsAsync()).granted;

/** The photo that was taken when Android ended the application behind the camera, if the user still wants it. */
async function photoOfBefore() {
  const result = await getPendingResultAsync();
  const photos = result && 'assets' in result ? filesOf(result) : [];
  if (!photos.length) return undefined;
  const isWanted = await new Promise<boolean>((answer) =>
    showAlert(
      'Your last photo',
      'The application was closed while you took a photo. Do you want to use it?',
      [
        { text: 'TAKE A NEW ONE', style: 'cancel', onPress: () => answer(false) },
        { text: 'USE IT', onPress: () => answer(true) },
      ],
    ),
  );
  return isWanted ? photos : undefined;
}

/** The picture taken with the camera, which the user has allowed; none when they changed their mind. */
export const takePhoto = async (options: Options = {}) =>
  (await photoOfBefore()) ??
  // Androids would let the user cut it to any shape.
  filesOf(await launchCameraAsync({ ...optionsOf(options), aspect: [1, 1] }));

export const pickPhotos = async ({ areMany = false, ...options }: Options & { areMany?: boolean } = {}) =>
  filesOf(
    await launchImageLibraryAsync({
      ...optionsOf(options),
      allowsMultipleSelection: areMany,
      // iPhones keep photos as HEIC, which many computers cannot show.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    }),
  );

/** The picture as a JPEG no larger than so many points either way; smaller ones keep their size. */
export async function shrinkPhoto({ uri, name }: LocalFile, largest: number, quality: number) {
  // Ten photos that are read whole at the same time can take all the memory of a phone.
  const limits = Number.isFinite(largest) ? { maxWidth: largest, maxHeight: largest } : undefined;
  const picture = await ImageManipulator.manipulate(uri, limits).renderAsync();
  const saved = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality });
  return { uri: saved.uri, name, type: 'image/jpeg', size: 0 } satisfies LocalFile;
}
