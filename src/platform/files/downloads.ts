import { requireOptionalNativeModule } from 'expo';
import type { File } from 'expo-file-system';

type Downloads = {
  /** Resolves with the file's address once the system's download manager has fetched it. */
  fetch: (address: string, name: string, headers: Record<string, string>) => Promise<string>;
  keep: (uri: string, name: string) => Promise<string>;
  open: (uri: string, type: string) => void;
};

const native = requireOptionalNativeModule<Downloads>('Downloads')!;

/** Fetches a file into the folder of downloads that all applications show, and tells of it in a notification. */
export const fetchForUser = (address: string, name: string, headers: Record<string, string> = {}) =>
  native.fetch(address, name, headers);

/** Puts a copy of a file there. */
export const keepForUser = (file: File, name: string) => native.keep(file.uri, name);

/** Opens the application that shows such files. */
export const view = async (uri: string, type: string) => native.open(uri, type);
