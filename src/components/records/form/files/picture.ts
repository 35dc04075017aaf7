import type { AttachedFile } from '../../files';

/** The address of a file's picture: `base64` holds the address of a stored file, but the content of a new one. */
export const pictureOf = ({ id, base64 }: AttachedFile) =>
  id === undefined ? `data:image/png;base64,${base64}` : base64;
