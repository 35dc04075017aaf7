import dayjs from 'dayjs';
import { StorageKeys } from '@/common/storageKeys';
import { homeCache } from '@/helpers/cache';
import { storage } from '@/platform/storage';
import { setIsOrvanaSubscription, setOrvanaSubscriptionId } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';

/** The membership that the device remembers, if it still runs. */
async function lastMembership() {
  const [id, status, validity] = await Promise.all([
    storage.get(StorageKeys.orvanaSubscriptionId),
    homeCache.get<string>('orvanaStatus'),
    homeCache.get<{ endDate?: string }>('planValidity'),
  ]);
  return status === 'active' && dayjs(validity?.endDate ?? '').isAfter(dayjs()) ? id : null;
}

/**
 * Treats the user as the member that the device remembers, until the back end has answered. Resolves with a
 * function that ends this.
 */
export async function restoreMember() {
  const shown = () => store.getState().orvanaMembership.orvanaSubscriptionId;
  const id = shown() ? null : await lastMembership().catch(() => null);
  if (!id || shown()) return () => {};
  const show = (held: string) => {
    store.dispatch(setOrvanaSubscriptionId(held));
    store.dispatch(setIsOrvanaSubscription(held !== ''));
  };
  show(id);
  return () => {
    if (shown() === id) show('');
  };
}
