import type { AttachedFile } from '../../files';

/** A stored picture is loaded from where it lies. */
export const pictureOf = ({ id, base64 }: AttachedFile) =>
  id === undefined ? `data:image/png;base64,${base64}` : base64;
