import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { shareAsync } from 'expo-sharing';
import { FileRefused, mimeTypes, type LocalFile, type PickableKind } from './types';
import { userFolder } from './userFiles';

/** Fetches a file and keeps it under a name. */
export async function saveFile(
  address: string,
  name: string,
  headers?: Record<string, string>,
): Promise<LocalFile> {
  const { uri, type, size } = await File.downloadFileAsync(address, new File(userFolder(), name), {
    headers,
    idempotent: true,
  }).catch((error: Error) => {
    const status = /response has status:? (\d+)/.exec(error.message)?.[1];
    throw status ? new FileRefused(Number(status)) : error;
  });
  return { uri, name, type: type || 'application/octet-stream', size };
}

/** Keeps a file that came as a text in base64. */
export async function saveContent(base64: string, name: string, type: string): Promise<LocalFile> {
  const file = new File(userFolder(), name);
  await file.write(base64, { encoding: 'base64' });
  return { uri: file.uri, name, type, size: file.size };
}

/** Offers the applications that can show the file, print it, send it or keep it elsewhere. */
export const openFile = ({ uri, name, type }: LocalFile) =>
  shareAsync(uri, { mimeType: type, dialogTitle: name });

export const shareFile = openFile;

/** A file that another application handed over. */
export async function fileAt(uri: string, name: string): Promise<LocalFile> {
  const { type, size } = new File(uri);
  return { uri, name, type: type || '', size };
}

export const readBase64 = (uri: string) => new File(uri).base64();

/** The files that the user chose; none when they changed their mind. */
export async function pickFiles(kinds: PickableKind[], multiple = true): Promise<LocalFile[]> {
  const { assets } = await getDocumentAsync({
    type: kinds.map((kind) => mimeTypes[kind]),
    multiple,
    copyToCacheDirectory: true,
  });
  return (assets ?? []).map(({ uri, name, mimeType = '', size = 0 }) => ({
    uri,
    name,
    type: mimeType,
    size,
  }));
}

/** Makes a PDF document of a page, and gives what opens it. */
export async function htmlToPdf(html: string, name: string) {
  const { uri } = await printToFileAsync({ html });
  const file = new File(userFolder(), `${name}.pdf`);
  await new File(uri).move(file, { overwrite: true });
  return () => openFile({ uri: file.uri, name: file.name, type: 'application/pdf', size: 0 });
}
