import { StorageKeys } from '@/common/storageKeys';
import { storage } from '@/platform/storage';

/** Fetches the navigator, which brings home along. */
export const fetchNavigator = () => import('@/app/navigation/Navigator');

/** Fetches home's code during the start, but only for a signed-in user: login comes without it. */
export async function fetchHome() {
  if (await storage.get(StorageKeys.userLoggedIn)) await fetchNavigator();
}
