/*
 * Runs caches over one memory store to check the limit on entries, their ageing, the separation of
 * namespaces and the handling of unusable texts.
 */
import { Cache, MemoryStore, type CacheOptions } from './cache';

/**
 * Shared by all caches here. A `Cache` holds no entries itself, so opening a namespace again shows
 * the same ones.
 */
const backend = new MemoryStore();
const open = (namespace: string, policy: CacheOptions['policy'] = { maxEntries: 2 }) =>
  new Cache({ namespace, policy, backend });

beforeEach(async () => backend.removeMany(await backend.allKeys()));
afterEach(() => jest.useRealTimers());

test('keeps as many entries as allowed, the latest ones, and never touches another namespace', async () => {
  jest.useFakeTimers();
  const home = open('home');
  // The slash is encoded in the storage key; otherwise this entry would fall under the prefix of
  // 'home'.
  await open('home/b').set('a', 'other');
  for (const key of ['a', 'b', 'c']) {
    await home.set(key, { key });
    // Gives each entry a later time, so 'a' is clearly the oldest when the third one exceeds the
    // limit of two.
    jest.advanceTimersByTime(1);
  }
  expect(await home.getAll()).toEqual({ b: { value: { key: 'b' } }, c: { value: { key: 'c' } } });
  await home.clearAll();
  expect(await home.get('c')).toBeUndefined();
  expect(await open('home/b').get('a')).toBe('other');
});

test('a null that an earlier version has kept of an answer counts as missing', async () => {
  await open('home').set('symptomChecker', { title: 'How are you?', symptoms: null });
  expect(await open('home').get('symptomChecker')).toStrictEqual({ title: 'How are you?' });
});

test('an entry that has aged or cannot be read counts as missing', async () => {
  jest.useFakeTimers();
  const cache = open('slider', { maxEntries: 5, stdTTL: 100 });
  await cache.set('image', 'https://example.com/a.webp');
  jest.advanceTimersByTime(99 * 3_600_000);
  expect(await cache.get('image')).toBe('https://example.com/a.webp');
  // Now 101 hours old, past the 100 allowed.
  jest.advanceTimersByTime(2 * 3_600_000);
  expect(await cache.get('image')).toBeUndefined();
  await backend.set('cache/slider/image', '{broken');
  expect(await cache.get('image')).toBeUndefined();
});
