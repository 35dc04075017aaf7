import { StorageKeys } from '@/common/storageKeys';
import { storage } from '@/platform/storage';

/** Home's code comes while the start draws itself, and login's user is spared it. */
export async function fetchHome() {
  if (await storage.get(StorageKeys.userLoggedIn)) await (await import('./home')).navigator();
}
