import { randomTitle, readContent, type PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { MAX_FILE_SIZE } from '@/config/tables/uploads';
import { fileAt } from '@/platform/files';
import type { LocalFile } from '@/platform/files/types';
import { clearReceivedFiles } from '@/platform/incomingShares';
import { shrinkPhoto } from '@/platform/photos';
import type { SharedFile } from '../core/types';

const TOO_LARGE = 'Invalid File Size. File size must be less than 25 MB.';

const isAccepted = ({ fileName }: SharedFile) => /\.(jpe?g|png|hei[cf]|pdf)$/i.test(fileName);

const isHeic = ({ name }: LocalFile) => /\.hei[cf]$/i.test(name);

/** As it is: small print must stay readable. Only what few computers can show becomes a JPEG. */
async function read(file: LocalFile): Promise<PickedFile> {
  const kind = file.name.slice(file.name.lastIndexOf('.') + 1);
  const { uri } = isHeic(file) ? await shrinkPhoto(file, Infinity, 1) : file;
  return {
    base64: await readContent(uri),
    fileType: isHeic(file) ? 'jpg' : kind.toLowerCase(),
    title: randomTitle(kind.toUpperCase()),
  };
}

type Read = { files: PickedFile[]; hasOthers: boolean; refusal?: string };

/** Reads the files that another application has shared. The system keeps them only until they are read. */
export async function readSharedFiles(given: readonly SharedFile[]): Promise<Read> {
  const accepted = given.filter(isAccepted);
  const hasOthers = accepted.length < given.length;
  try {
    const files = await Promise.all(accepted.map(({ contentUri, fileName }) => fileAt(contentUri, fileName)));
    if (files.some(({ size }) => size > MAX_FILE_SIZE)) return { files: [], hasOthers, refusal: TOO_LARGE };
    return { files: await Promise.all(files.map(read)), hasOthers };
  } finally {
    clearReceivedFiles();
  }
}
