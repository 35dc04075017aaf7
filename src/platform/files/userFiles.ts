import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** Into this folder goes what is fetched to be shown or shared: one that no backup of the phone takes along. */
export function userFolder() {
  const folder = new Directory(Paths.cache, 'user');
  folder.create({ intermediates: true, idempotent: true });
  return folder;
}

/** Folders in which the system's tools leave copies of what was chosen, photographed and printed. */
const copies = ['DocumentPicker', 'ImagePicker', 'ImageManipulator', 'Print'];

/** Copies of reports, prescriptions and pictures stay no longer than their user; what was downloaded stays. */
export async function removeUserFiles() {
  for (const folder of [userFolder(), ...copies.map((name) => new Directory(Paths.cache, name))])
    if (folder.exists) folder.delete();
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
}
