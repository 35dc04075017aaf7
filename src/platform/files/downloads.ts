import { requireOptionalNativeModule } from 'expo';
import type { File } from 'expo-file-system';
import { Platform } from 'react-native';
import { requestPermission } from '@/platform/permissions';

type Downloads = {
  /** Resolves with the file's address once the system's download manager has fetched it. */
  fetch: (address: string, name: string, headers: Record<string, string>) => Promise<string>;
  keep: (uri: string, name: string) => Promise<string>;
  open: (uri: string, type: string) => void;
};

const native = requireOptionalNativeModule<Downloads>('Downloads')!;

/** Android 9 and earlier let nobody write into the common folders who has not asked. */
const openFolder = async () => {
  if (Number(Platform.Version) < 29) await requestPermission('storage');
};

/** Fetches a file into the folder of downloads that all applications show, and tells of it in a notification. */
export async function fetchForUser(address: string, name: string, headers: Record<string, string> = {}) {
  await openFolder();
  return native.fetch(address, name, headers);
}

/** Puts a copy of a file there. */
export async function keepForUser(file: File, name: string) {
  await openFolder();
  return native.keep(file.uri, name);
}

/** Opens the application that shows such files. */
export const view = async (uri: string, type: string) => native.open(uri, type);
