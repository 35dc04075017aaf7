/*
 * Checks the life of stored records against a clock that the test moves by hand, and how records
 * without an expiry, missing ones and unreadable ones are told apart.
 */
import { storage } from '@/platform/storage';
import { getItem, setItem } from './expiringStorage';

const DAY = 24 * 60;

test('a record lasts as long as it was given, and is gone after that', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T10:00:00Z'), doNotFake: ['setImmediate', 'nextTick'] });
  const record = { data: ['asha'] };
  setItem('status', record, DAY);
  // The expiry is written onto the caller's own object, not onto a copy.
  expect(record).toHaveProperty('expireAt', new Date('2026-03-02T10:00:00Z'));

  jest.setSystemTime(new Date('2026-03-02T10:00:00.000Z'));
  // A record is still returned at the exact millisecond of its expiry; one millisecond later it is
  // removed.
  expect(await getItem('status')).toMatchObject({ data: ['asha'] });
  jest.setSystemTime(new Date('2026-03-02T10:00:00.001Z'));
  expect(await getItem('status')).toBeNull();
  expect(await storage.get('status')).toBeNull();
  jest.useRealTimers();
});

test('a record of somebody else does not expire, and an unreadable one is no empty one', async () => {
  await storage.set('foreign', '{"a":1}');
  await storage.set('broken', '{');
  expect(await getItem('foreign')).toEqual({ a: 1 });
  expect(await getItem('missing')).toBeNull();
  await expect(getItem('broken')).rejects.toThrow(SyntaxError);
});
