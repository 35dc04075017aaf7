import { storage } from '@/platform/storage';
import type { NotificationEntry } from '../list/model';

const KEY = 'allNotification';

/** The list on the device, with what was read of it; nothing before the first. */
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
