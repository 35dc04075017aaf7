import { USER_AGENT } from '@/common/storageKeys';
import { target } from '@/platform/os';
import { storage } from '@/platform/storage';

/** The headers with which phones ask for the operator's banners; browsers send them by themselves. */
export async function pictureHeaders(): Promise<Record<string, string> | undefined> {
  if (target === 'web') return undefined;
  const agent = await storage.get(USER_AGENT).catch(() => null);
  return { 'User-Agent': agent ?? '' };
}
