import { requireOptionalNativeModule } from 'expo';
import { File, Paths } from 'expo-file-system';

const preview = requireOptionalNativeModule<{ open: (uri: string) => Promise<void> }>('DocumentPreview')!;

/** Fetches a file into the application's folder, which the phone's own "Files" shows. */
export async function fetchForUser(address: string, name: string, headers?: Record<string, string>) {
  const target = new File(Paths.document, name);
  return (await File.downloadFileAsync(address, target, { headers, idempotent: true })).uri;
}

/** Puts a copy of a file there. */
export async function keepForUser(file: File, name: string) {
  const target = new File(Paths.document, name);
  await file.copy(target, { overwrite: true });
  return target.uri;
}

/** Opens the system's preview, which finds the type by the name. */
export const view = (uri: string, _type: string) => preview.open(uri);
