import { AppConfig } from '@/config/AppConfig';
import { diagnosticHomepageKeys } from '@/config/strings/labTests';
import { getExpireDate } from '@/helpers/expiringStorage';
import { getItemWithExpiry, setItemWithExpiry, type CacheEntry } from '@/helpers/labTests/cache';
import { CommonLogEvent } from '@/platform/logging';

/** What the lab-test home keeps on the device for a while. */
type CachedKind = keyof typeof diagnosticHomepageKeys;

const nameInLog: Record<CachedKind, string> = {
  bannersData: 'banner',
  widgetsData: 'widgets',
  pastRecommendation: 'past recommendations',
  recentOrdersData: 'recent order',
  prescriptionData: 'prescriptions',
  serviceabilityData: 'serviceability data',
};

function lifetime(kind: CachedKind) {
  const keys = AppConfig.Configuration.DIAGNOSTICS_CACHE_KEYS;
  if (keys.forceCleanCache) return 0;
  if (kind === 'serviceabilityData') return keys.serviceabilityCacheInMin;
  return kind === 'recentOrdersData' ? keys.recentOrdersCacheInMin : keys.homepageWidgetsCacheInMin;
}

/** Keeps what was fetched; an entry of the same city that still holds stays in its place. */
export function keepCached(kind: CachedKind, entry: Omit<CacheEntry, 'expireAt'>) {
  setItemWithExpiry(diagnosticHomepageKeys[kind], [{ ...entry, expireAt: getExpireDate(lifetime(kind)) }]);
}

/** What the device still holds; null without anything. */
export async function readCached<Data>(kind: CachedKind): Promise<CacheEntry<Data>[] | null> {
  const { forceCleanCache } = AppConfig.Configuration.DIAGNOSTICS_CACHE_KEYS;
  if (forceCleanCache && kind !== 'serviceabilityData') return null;
  try {
    return await getItemWithExpiry<Data>(diagnosticHomepageKeys[kind]);
  } catch {
    void CommonLogEvent('Tests', `Error in getting cached value for diag ${nameInLog[kind]}`);
    return null;
  }
}

/** What the device still holds of a city. */
export async function readCachedOfCity<Data>(kind: CachedKind, cityId: string) {
  const entries = await readCached<Data>(kind);
  return entries?.find((entry) => Number(entry.cityId) === Number(cityId))?.data;
}
