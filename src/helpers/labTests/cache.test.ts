/*
 * Checks the expiring store of the lab-test home: one live entry per city, expired ones dropped on
 * reading, and unreadable text treated as empty. Old or broken contents are put into `storage`
 * directly, because the setter would not write them in that form. The last test covers the flag
 * for users new to lab tests.
 */
import { storage } from '@/platform/storage';
import { getExpireDate } from '@/helpers/expiringStorage';
import { getDiagnosticUserType, getItemWithExpiry, setItemWithExpiry } from './cache';

const KEY = 'diagHomePageBannersData';
/**
 * Negative minutes make an entry that has already expired.
 */
const entry = (cityId: number | undefined, data: string, minutes = 30) => ({
  cityId,
  data,
  expireAt: getExpireDate(minutes),
});
/**
 * Reading waits for the writes queued before it, which is why the tests need not await
 * `setItemWithExpiry`.
 */
const kept = async () => (await getItemWithExpiry<string>(KEY))?.map(({ data }) => data);

beforeEach(() => storage.remove(KEY));

// `second` is lost because city 9 still has a live entry. An entry without a city counts as a
// place of its own, so `nowhere` is kept.
test('keeps an entry for each city, also when they come at once', async () => {
  setItemWithExpiry(KEY, [entry(9, 'first')]);
  setItemWithExpiry(KEY, [entry(9, 'second')]);
  setItemWithExpiry(KEY, [entry(287, 'other')]);
  setItemWithExpiry(KEY, [entry(undefined, 'nowhere')]);
  expect(await kept()).toEqual(['first', 'other', 'nowhere']);
});

test('what has expired is gone, and makes room', async () => {
  // `endless` has no expiry date, and that counts as expired.
  await storage.set(KEY, JSON.stringify([entry(9, 'old', -1), entry(287, 'fresh'), { data: 'endless' }]));
  expect(await kept()).toEqual(['fresh']);
  await storage.set(KEY, JSON.stringify([entry(9, 'old', -1)]));
  setItemWithExpiry(KEY, [entry(9, 'new')]);
  expect(await kept()).toEqual(['new']);
  await storage.set(KEY, JSON.stringify([entry(9, 'old', -1)]));
  expect(await kept()).toBeUndefined();
  expect(await storage.get(KEY)).toBeNull();
});

test('a text that is no list is read as nothing, and written over', async () => {
  await storage.set(KEY, 'banners');
  expect(await kept()).toBeUndefined();
  setItemWithExpiry(KEY, [entry(9, 'new')]);
  expect(await kept()).toEqual(['new']);
});

test('who is not known to have booked is new', async () => {
  const isNew = async (text: string) => {
    await storage.set('diagnosticUserType', text);
    return getDiagnosticUserType();
  };
  // Has to run before the helper stores a value, since it covers the case where nothing is kept.
  expect(await getDiagnosticUserType()).toBe(true);
  expect([await isNew('"New"'), await isNew('New'), await isNew('"Repeat"')]).toEqual([true, true, false]);
});
