import { USER_AGENT } from '@/common/storageKeys';
import { storage } from '@/platform/storage';

/** Tells the pharmacy on what device it is asked. */
export async function userAgentHeaders() {
  const agent = await storage.get(USER_AGENT).catch(() => null);
  return { 'User-Agent': agent ?? '' };
}
