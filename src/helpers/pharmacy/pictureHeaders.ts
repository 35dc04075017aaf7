import { USER_AGENT } from '@/common/storageKeys';
import { target } from '@/platform/os';
import { storage } from '@/platform/storage';

/** With what the operator's banners are asked for. Browsers send it by themselves. */
export async function pictureHeaders(): Promise<Record<string, string> | undefined> {
  if (target === 'web') return undefined;
  const agent = await storage.get(USER_AGENT).catch(() => null);
  return { 'User-Agent': agent ?? '' };
}
