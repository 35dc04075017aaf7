/** A file on this device. */
export type LocalFile = { uri: string; name: string; type: string; size: number };
/** The server answered, but not with the file. */
export class FileRefused extends Error {
  constructor(readonly status: number) {
    super(`The server answered with the status ${status}`);
  }
}

export type PickableKind = 'image' | 'pdf';
export const mimeTypes: Record<PickableKind, string> = { image: 'image/*', pdf: 'application/pdf' };
