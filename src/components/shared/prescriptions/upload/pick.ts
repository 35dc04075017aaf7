import { diagnostics } from '@/config/strings/labTests';
import { MAX_FILE_SIZE } from '@/config/tables/uploads';
import { readBase64 } from '@/platform/files';
import type { LocalFile } from '@/platform/files/types';
import { shrinkPhoto } from '@/platform/photos';

/** Files that go together. */
export const MAX_FILE_LENGTH = 10;

const LARGEST_SIDE = 2096;
const QUALITY = 0.5;

/** A file as it is sent. */
export type PickedFile = {
  base64: string;
  /** Such as "pdf" or "jpg": every picture that is taken or chosen is sent as a JPEG. */
  fileType: string;
  title: string;
};

/**
 * Says why these files cannot be taken beside the ones that are held already. Among documents one that is small enough
 * takes the others along.
 */
export function refusalOf(files: readonly LocalFile[], held = 0, areDocuments = false) {
  if (held + files.length > MAX_FILE_LENGTH) return diagnostics.invalidFileLength;
  const isTooLarge = areDocuments
    ? files.every(({ size }) => size >= MAX_FILE_SIZE)
    : files.some(({ size }) => size > MAX_FILE_SIZE);
  return isTooLarge ? diagnostics.invalidFileSize : undefined;
}

const isPdf = ({ name, type }: LocalFile) => type === 'application/pdf' || /\.pdf$/i.test(name);
export const randomTitle = (kind: string) => `${kind}_${20_000_000 + Math.floor(90_000 * Math.random())}`;

export async function readContent(uri: string) {
  const base64 = await readBase64(uri);
  if (!base64) throw new Error('The file is empty');
  return base64;
}

/** Reads a file. A picture from the camera or the gallery has no name that tells anything. */
export async function readPicked(file: LocalFile, keepsName: boolean): Promise<PickedFile> {
  const isDocument = isPdf(file);
  const { uri } = isDocument ? file : await shrinkPhoto(file, LARGEST_SIDE, QUALITY);
  return {
    base64: await readContent(uri),
    fileType: isDocument ? 'pdf' : 'jpg',
    title: keepsName && file.name ? file.name : randomTitle(isDocument ? 'PDF' : 'IMG'),
  };
}

/** Under which name the back end stores it: with one extension, the right one. */
export const fileNameOf = ({ title, fileType }: Pick<PickedFile, 'title' | 'fileType'>) =>
  `${title.replace(/\.(pdf|jpe?g|png|gif|webp|heic|heif|bmp|tiff?)$/i, '')}.${fileType}`;
