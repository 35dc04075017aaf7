import { DOC_TYPE } from '@/graphql/enums/help';
import { pickFiles } from '@/platform/files';
import type { LocalFile } from '@/platform/files/types';
import { CommonBugFender } from '@/platform/logging';

/** What the user chose; nothing when they changed their mind. */
export async function pickDocument(kind: string): Promise<LocalFile[]> {
  try {
    const files = await pickFiles([kind === DOC_TYPE.IMAGE ? 'image' : 'pdf']);
    if (!files.length) throw new Error('No file was chosen');
    return files;
  } catch (error) {
    void CommonBugFender('UploadPrescriprionPopup_onClickGallery', error);
    return [];
  }
}
