import { StorageKeys } from '@/common/storageKeys';
import { storage } from '@/platform/storage';

/** Home, and the way to every other screen. */
export const fetchNavigator = () => import('@/app/navigation/Navigator');

/** Home's code comes while the start draws itself, and login's user is spared it. */
export async function fetchHome() {
  if (await storage.get(StorageKeys.userLoggedIn)) await fetchNavigator();
}
