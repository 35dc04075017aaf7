import { encodedAddress, safeName } from '@/helpers/files';
import { mimeType } from '@/helpers/mimeType';
import { openFile, saveFile, shareFile } from '@/platform/files';

/** Keeps a document on the device, and offers what can show it, or what it can be sent with. */
export async function keepDocument(address: string, fileName: string, isShared = false) {
  const name = safeName(fileName);
  const file = await saveFile(encodedAddress(address), name);
  await (isShared ? shareFile : openFile)({ ...file, type: mimeType(name) });
}
