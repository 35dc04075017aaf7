import { storage } from '@/platform/storage';

type Expiring = { expireAt?: Date | string };

export function getExpireDate(minutes: number) {
  const date = new Date();
  date.setMinutes(date.getMinutes() + minutes);
  return date;
}

/** Keeps a record for so many minutes. The write is not awaited. */
export function setItem(key: string, record: object & Expiring, minutes = 60) {
  record.expireAt = getExpireDate(minutes || 60);
  void storage.set(key, JSON.stringify(record)).catch(() => {});
}

/** The record, or null where there is none any more. Rejects when it cannot be read. */
export async function getItem<Kept extends object>(key: string): Promise<(Kept & Expiring) | null> {
  const record = JSON.parse((await storage.get(key)) ?? 'null') as (Kept & Expiring) | null;
  if (!record?.expireAt || new Date(record.expireAt).getTime() >= Date.now()) return record;
  void storage.remove(key).catch(() => {});
  return null;
}
