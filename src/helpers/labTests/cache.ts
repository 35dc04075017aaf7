import type { Maybe } from '@/common/maybe';
import { storage } from '@/platform/storage';
import type { ItemId } from './types';

/** What the lab-test home keeps for a while, for a city or a place on the map. */
export type CacheEntry<Data = unknown> = {
  data: Data;
  expireAt: Date | string;
  cityId?: Maybe<ItemId>;
  latitude?: Maybe<number>;
  longitude?: Maybe<number>;
};

const isFresh = ({ expireAt }: CacheEntry) => Boolean(expireAt) && new Date(expireAt).getTime() >= Date.now();

/** Null where the text is no list of entries. */
function entriesIn(text: string | null): CacheEntry[] | null {
  try {
    const entries = JSON.parse(text ?? 'null') as unknown;
    return Array.isArray(entries) ? entries.filter(Boolean) : null;
  } catch {
    return null;
  }
}

const sameCity = (one: CacheEntry, other?: CacheEntry) =>
  String(one.cityId ?? '') === String(other?.cityId ?? '');

async function write(key: string, added: readonly CacheEntry[]) {
  const kept = entriesIn(await storage.get(key).catch(() => null))?.filter(isFresh) ?? [];
  if (kept.some((entry) => sameCity(entry, added[0]))) return;
  await storage.set(key, JSON.stringify([...kept, ...added]));
}

// One after the other, so that no write drops what another has added.
let written = Promise.resolve();

/** Keeps entries beside those of other cities. A city's own stays until it expires. */
export function setItemWithExpiry(key: string, entries: readonly CacheEntry[]) {
  written = written.then(() => write(key, entries)).catch(() => {});
}

/** The entries that have not expired; null without any. */
export async function getItemWithExpiry<Data = unknown>(key: string): Promise<CacheEntry<Data>[] | null> {
  await written;
  const kept = entriesIn(await storage.get(key).catch(() => null));
  if (!kept) return null;
  const fresh = kept.filter(isFresh);
  const isChanged = fresh.length < kept.length;
  if (!fresh.length) void storage.remove(key).catch(() => {});
  else if (isChanged) void storage.set(key, JSON.stringify(fresh)).catch(() => {});
  return fresh.length ? (fresh as CacheEntry<Data>[]) : null;
}

/** Whether the user is new to the lab tests. */
export async function getDiagnosticUserType() {
  const kept = await storage.get('diagnosticUserType');
  return !kept || kept === 'New' || kept === '"New"';
}
