import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { shareAsync } from 'expo-sharing';
import { fetchForUser, keepForUser, view } from './downloads';
import { FileRefused, mimeTypes, type LocalFile, type PickableKind } from './types';
import { userFolder } from './userFiles';

const refusalOf = (error: Error) => {
  const status = /response has status:? (\d{3})\b/.exec(error.message)?.[1];
  return status ? new FileRefused(Number(status)) : error;
};

/** A file of the user, in the folder of downloads. */
const fileOf = (uri: string, name: string): LocalFile => {
  const { type, size } = new File(uri);
  return { uri, name, type: type || 'application/octet-stream', size };
};

/** Downloads a file for the user, who finds it again under its name. */
export async function saveFile(
  address: string,
  name: string,
  headers?: Record<string, string>,
): Promise<LocalFile> {
  const uri = await fetchForUser(address, name, headers).catch((error: Error) => {
    throw refusalOf(error);
  });
  return fileOf(uri, name);
}

/** Fetches a file for `shareFile`. The user finds it again, too. */
export async function fetchToShare(address: string, name: string): Promise<LocalFile> {
  const target = new File(userFolder(), name);
  const file = await File.downloadFileAsync(address, target, { idempotent: true }).catch((error: Error) => {
    throw refusalOf(error);
  });
  await keepForUser(file, name).catch(() => {});
  return fileOf(file.uri, name);
}

/** Keeps a file that came as a text in base64. */
export async function saveContent(base64: string, name: string, type: string): Promise<LocalFile> {
  const file = new File(userFolder(), name);
  await file.write(base64, { encoding: 'base64' });
  return { uri: await keepForUser(file, name), name, type, size: file.size };
}

/** Opens what shows such files. */
export const openFile = ({ uri, type }: LocalFile) => view(uri, type);

/** Offers the applications that can take the file. */
export const shareFile = ({ uri, name, type }: LocalFile, title = name) =>
  shareAsync(uri, { mimeType: type, dialogTitle: title });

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
  const kept = await keepForUser(new File(uri), `${name}.pdf`);
  return () => view(kept, 'application/pdf');
}
