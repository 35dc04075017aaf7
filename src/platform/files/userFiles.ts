import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

/** Into this folder goes whatever is fetched for the user: one that no backup of the phone takes along. */
export function userFolder() {
  const folder = new Directory(Paths.cache, 'user');
  folder.create({ intermediates: true, idempotent: true });
  return folder;
}

/** Folders in which the system's tools leave copies of what was chosen, photographed and printed. */
const copies = ['DocumentPicker', 'ImagePicker', 'ImageManipulator', 'Print'];

/** Reports, prescriptions and pictures stay on the device no longer than their user. */
export async function removeUserFiles() {
  for (const folder of [userFolder(), ...copies.map((name) => new Directory(Paths.cache, name))])
    if (folder.exists) folder.delete();
  await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
}
