import { getUuidV4 } from '@/common/uuid';
import { MAX_FILE_LENGTH, type PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { MOST_CONTENT } from '@/helpers/files';
import { mimeType } from '@/helpers/mimeType';

type Text = string | null | undefined;

/** A file of a record. One with an `id` is stored already, and its `base64` is the address where it lies. */
export type AttachedFile = PickedFile & {
  /** Tells files of the same title apart. */
  key: string;
  id?: string | number;
  /** Its place among the stored files, by which it is deleted. */
  index?: number;
};

type StoredFile = {
  id?: Text;
  index?: number | null;
  fileName?: Text;
  mimeType?: Text;
  file_Url?: Text;
  downloadUrl?: Text;
};

export const attachedFile = (picked: PickedFile): AttachedFile => ({ ...picked, key: getUuidV4() });

export const storedFiles = (files: readonly (StoredFile | null)[] | null | undefined) =>
  (files ?? []).flatMap((file, index): AttachedFile[] =>
    file
      ? [
          {
            key: `stored ${index}`,
            title: file.fileName ?? '',
            fileType: file.mimeType ?? '',
            base64: file.file_Url || file.downloadUrl || '',
            id: file.id || 1,
            index: file.index ?? index,
          },
        ]
      : [],
  );

export const isPdfFile = ({ fileType }: Pick<PickedFile, 'fileType'>) => /(?:^|\/)pdf$/i.test(fileType);

/** The name under which a new file is sent. A document that was picked brings an extension along, and gets another. */
export const fileNameOf = ({ title, fileType }: AttachedFile) => `${title}.${fileType}`;

/** The new files as they are sent; stored ones never go again. */
export const fileInputs = (files: readonly AttachedFile[], nameOf = fileNameOf) =>
  files
    .filter(({ id }) => id === undefined)
    .map((file) => ({
      fileName: nameOf(file),
      mimeType: mimeType(fileNameOf(file)),
      content: file.base64,
    }));

/** Says that a record cannot hold so many files, or that they cannot be sent together. */
export function refusalOfFiles(files: readonly AttachedFile[]) {
  if (files.length > MAX_FILE_LENGTH) return `Maximum of ${MAX_FILE_LENGTH} documents can be uploaded`;
  const size = fileInputs(files).reduce((sum, { content }) => sum + content.length, 0);
  return size > MOST_CONTENT
    ? 'Together these files are too large. Please remove some, and add them separately.'
    : undefined;
}
