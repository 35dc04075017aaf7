import { File } from 'expo-file-system';
import { getUuidV4 } from '@/common/uuid';
import { userFolder } from '@/platform/files/userFiles';

/** Fetches a document under a name of its own: servers name many alike, and one would overwrite another. */
export async function contentOf(url: string) {
  const file = await File.downloadFileAsync(url, new File(userFolder(), `${getUuidV4()}.pdf`));
  try {
    return `data:application/pdf;base64,${await file.base64()}`;
  } finally {
    file.delete();
  }
}
