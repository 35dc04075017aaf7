import { storage } from '@/platform/storage';
import type { NotificationEntry } from '../list/model';

const KEY = 'allNotification';

/** The notifications kept on the device, read or not; undefined before the first list was stored. */
export async function storedEntries() {
  try {
    const stored: unknown = JSON.parse((await storage.get(KEY)) ?? 'null');
    return Array.isArray(stored) ? (stored as NotificationEntry[]) : undefined;
  } catch {
    return undefined;
  }
}

export const storeEntries = (entries: readonly NotificationEntry[]) =>
  storage.set(KEY, JSON.stringify(entries)).catch(() => {});
