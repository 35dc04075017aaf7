import { encodedAddress, safeName } from '@/helpers/files';
import { mimeType } from '@/helpers/mimeType';
import { fetchToShare, openFile, saveFile, shareFile } from '@/platform/files';
import { osName } from '@/platform/os';

/** Keeps a document on the device, and offers what can show it, or what it can be sent with. */
export async function keepDocument(address: string, fileName: string, isShared = false) {
  const name = safeName(fileName);
  // An iPhone's preview also shares.
  const forOthers = isShared && osName !== 'ios';
  const fetched = await (forOthers ? fetchToShare : saveFile)(encodedAddress(address), name);
  const file = { ...fetched, type: mimeType(name) };
  // The sheet says what kind of file it is.
  await (forOthers ? shareFile(file, file.type) : openFile(file));
}
