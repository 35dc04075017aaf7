import { readPicked, refusalOf, type PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { fileAt } from '@/platform/files';
import { clearReceivedFiles } from '@/platform/incomingShares';
import type { SharedFile } from '../core/types';

const isAccepted = ({ fileName }: SharedFile) => /\.(jpe?g|png|hei[cf]|pdf)$/i.test(fileName);

type Read = { files: PickedFile[]; hasOthers: boolean; refusal?: string };

/** Reads the files that another application has shared. The system keeps them only until they are read. */
export async function readSharedFiles(given: readonly SharedFile[]): Promise<Read> {
  const accepted = given.filter(isAccepted);
  const hasOthers = accepted.length < given.length;
  try {
    const files = await Promise.all(accepted.map(({ contentUri, fileName }) => fileAt(contentUri, fileName)));
    const refusal = refusalOf(files);
    if (refusal) return { files: [], hasOthers, refusal };
    return { files: await Promise.all(files.map((file) => readPicked(file, false))), hasOthers };
  } finally {
    clearReceivedFiles();
  }
}
