import { StorageKeys } from '@/common/storageKeys';
import { storage } from '@/platform/storage';

/** Whether the application goes on as somebody's, who may also be in the middle of their sign-up. */
export async function isInUse() {
  const [userLoggedIn, ...signUps] = await storage.getMany([
    StorageKeys.userLoggedIn,
    StorageKeys.signUp,
    StorageKeys.multiSignUp,
  ]);
  return Boolean(userLoggedIn) || signUps.includes('true');
}
