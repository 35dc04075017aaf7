import {
  clearSharedPayloads,
  getResolvedSharedPayloadsAsync,
  getSharedPayloads,
  type ResolvedSharePayload,
} from 'expo-sharing';
import { AppState } from 'react-native';
import { onSignOut } from '@/common/session';
import type { SharedFile } from './types';

export type { SharedFile } from './types';

const toFile = (payload: ResolvedSharePayload): SharedFile => {
  const { shareType, value, originalName, contentUri, contentMimeType, mimeType } = payload;
  return {
    mimeType: contentMimeType ?? mimeType,
    ...(shareType === 'text' && { text: value }),
    ...(shareType === 'url' && { weblink: value }),
    ...(contentUri && { contentUri, filePath: contentUri }),
    ...(originalName && { fileName: originalName, extension: originalName.split('.').at(-1) }),
  };
};

/** Tells what other applications share with this one, beginning with what opened it. */
export function onFilesShared(listener: (files: SharedFile[]) => void) {
  // The system keeps shared files until they are cleared: the same ones are told only once.
  let told = '';
  const look = async () => {
    const waiting = getSharedPayloads();
    const text = JSON.stringify(waiting);
    if (text === told) return;
    told = text;
    if (waiting.length) listener((await getResolvedSharedPayloadsAsync()).map(toFile));
  };
  const lookQuietly = () => void look().catch(() => {});
  lookQuietly();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') lookQuietly();
  });
  return () => subscription.remove();
}

export const clearReceivedFiles = () => clearSharedPayloads();
// Files that one user has put off must not be offered to the next.
onSignOut(clearReceivedFiles);
