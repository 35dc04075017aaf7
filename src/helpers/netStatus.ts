import { isOnline } from '@/platform/network';
import { CommonBugFender } from '@/platform/logging';

/** Whether the device has a connection; undefined when it cannot tell, which counts as offline. */
export async function getNetStatus() {
  try {
    return await isOnline();
  } catch (error) {
    void CommonBugFender('helperFunctions_getNetStatus', error);
    return undefined;
  }
}
