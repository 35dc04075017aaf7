import { DOC_TYPE } from '@/graphql/enums/help';
import { pickFiles } from '@/platform/files';
import type { LocalFile } from '@/platform/files/types';
import { CommonBugFender } from '@/platform/logging';
import { shrinkPhoto } from '@/platform/photos';

const LARGEST_SIDE = 2096;
const QUALITY = 0.8;

const isHeic = ({ name, type }: LocalFile) => /^image\/hei[cf]/i.test(type) || /\.hei[cf]$/i.test(name);

/** Many computers of the help desk cannot show the photos of newer phones, nor can some browsers convert them. */
async function readable(file: LocalFile): Promise<LocalFile> {
  if (!isHeic(file)) return file;
  const photo = await shrinkPhoto(file, LARGEST_SIDE, QUALITY).catch(() => file);
  return photo === file ? file : { ...photo, name: file.name.replace(/\.hei[cf]$/i, '.jpg') };
}

/** What the user chose; nothing when they changed their mind. */
export async function pickDocument(kind: string): Promise<LocalFile[]> {
  try {
    const files = await pickFiles([kind === DOC_TYPE.IMAGE ? 'image' : 'pdf']);
    if (!files.length) throw new Error('No file was chosen');
    return await Promise.all(files.map(readable));
  } catch (error) {
    void CommonBugFender('UploadPrescriprionPopup_onClickGallery', error);
    return [];
  }
}
