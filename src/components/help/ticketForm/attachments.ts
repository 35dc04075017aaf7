import type { PickedFile } from '@/components/shared/prescriptions/upload/pick';
import { DOC_TYPE } from '@/graphql/enums/help';
import {
  checkSizeIfUploadable,
  docName,
  docType,
  fileToBase64,
  formatBytes,
  MOST_CONTENT,
} from '@/helpers/files';
import type { LocalFile } from '@/platform/files/types';

/** A file that goes with the next message to the help desk. */
export type Attachment = {
  key: string;
  /** The address of the picture to show. */
  url: string;
  fileName: string;
  fileExactSize: string;
  /** In capitals, such as "JPG". */
  fileType: string;
  documentType: (typeof DOC_TYPE)[keyof typeof DOC_TYPE];
  base64FileInput: string;
};

export type Candidate = Omit<Attachment, 'key' | 'fileExactSize'> & { size: number };

export const fromPhoto = ({ base64, fileType, title }: PickedFile): Candidate => ({
  url: `data:image/jpeg;base64,${base64}`,
  fileName: title,
  fileType: fileType.toUpperCase(),
  documentType: DOC_TYPE.CAMERA,
  base64FileInput: base64,
  size: sizeOf(base64),
});

const sizeOf = (base64: string) => 0.75 * base64.length - 2;
const extensionOf = (name: string) => (name.includes('.') ? name.split('.').at(-1)! : '').toUpperCase();

/** Without content when it is too large to be sent, or cannot be read. Some phones tell neither type nor size. */
export async function fromFile(
  file: LocalFile,
  documentType: Attachment['documentType'],
): Promise<Candidate> {
  const base64FileInput = checkSizeIfUploadable(file.size) ? await fileToBase64(file.uri) : '';
  return {
    url: file.uri,
    fileName: docName(file) || file.name,
    fileType: docType(file) || extensionOf(file.name) || documentType,
    documentType,
    base64FileInput,
    size: file.size || sizeOf(base64FileInput),
  };
}

/** Names of what could not be added. */
type RefusedFiles = { tooLarge: string[]; tooMuch: string[]; unreadable: string[] };
export const nothingRefused: RefusedFiles = { tooLarge: [], tooMuch: [], unreadable: [] };

type Attached = { files: Attachment[]; refused: RefusedFiles };
export const nothingAttached: Attached = { files: [], refused: nothingRefused };

/** Adds the files as long as they can be sent together. */
export function attach(
  earlier: readonly Attachment[],
  { attached, refused }: ReturnType<typeof sorted>,
): Attached {
  const files = [...earlier];
  const tooMuch: string[] = [];
  let room = MOST_CONTENT - earlier.reduce((sum, { base64FileInput }) => sum + base64FileInput.length, 0);
  for (const file of attached) {
    const { length } = file.base64FileInput;
    if (length > room) {
      tooMuch.push(file.fileName);
      continue;
    }
    room -= length;
    files.push(file);
  }
  return { files, refused: { ...refused, tooMuch } };
}

export function sorted(candidates: readonly Candidate[]) {
  const fits = ({ size }: Candidate) => checkSizeIfUploadable(size);
  const namesOf = (files: Candidate[]) => files.map(({ fileName }) => fileName);
  const fitting = candidates.filter(fits);
  return {
    attached: fitting.filter((file) => file.base64FileInput).map(attachmentOf),
    refused: {
      tooLarge: namesOf(candidates.filter((file) => !fits(file))),
      unreadable: namesOf(fitting.filter((file) => !file.base64FileInput)),
    },
  };
}

let lastKey = 0;
const attachmentOf = ({ size, ...file }: Candidate): Attachment => ({
  ...file,
  key: String(++lastKey),
  fileExactSize: formatBytes(Math.max(0, Math.round(size))),
});

/** The files in the form that the back end takes. */
export const payloadOf = (files: readonly Attachment[]) =>
  files.map(({ fileType, base64FileInput }) => ({ fileType, base64FileInput }));
