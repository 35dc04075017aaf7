import { encodedAddress, safeName } from '@/helpers/files';
import { mimeType } from '@/helpers/mimeType';
import { openFile, saveFile } from '@/platform/files';

/** Keeps a document on the device, and offers what can show it. */
export async function keepDocument(address: string, fileName: string) {
  const name = safeName(fileName);
  const file = await saveFile(encodedAddress(address), name);
  await openFile({ ...file, type: mimeType(name) });
}
