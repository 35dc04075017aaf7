import type { SharedFile } from './types';

export type { SharedFile } from './types';

/** Browsers hand shared files to installed pages only. */
export const onFilesShared = (_listener: (files: SharedFile[]) => void) => () => {};
export const clearReceivedFiles = () => {};
