/*
 * Checks the stored record of failed tries through its three exported functions, with a clock that
 * the tests set by hand. Each test starts without a record and at the same instant.
 */
import { storage } from '@/platform/storage';
import { forgetFailedTries, readFailedTries, storeFailedTries } from './lockRecord';

/**
 * The 400 milliseconds matter: were they lost in startTime, the age at 119_000 would be 119.4
 * seconds, rounded up to 120, and the lock would end too early.
 */
const start = new Date('2030-05-04T10:00:00.400Z').getTime();
const at = (milliseconds: number) => jest.setSystemTime(start + milliseconds);

beforeEach(async () => {
  // These stay real so that awaited storage calls can still finish under the fake clock.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  at(0);
  await storage.remove('timeOutData');
});
afterEach(() => jest.useRealTimers());

test('counts each number for itself, also when tries are written at once', async () => {
  // Both calls start before either has written; without the queue the later write could drop the
  // other number.
  await Promise.all([storeFailedTries('9000000001', 1), storeFailedTries('9000000002', 1)]);
  await storeFailedTries('9000000001', 2);
  expect([await readFailedTries('9000000001'), await readFailedTries('9000000002')]).toEqual([2, 1]);
  await forgetFailedTries('9000000001');
  expect([await readFailedTries('9000000001'), await readFailedTries('9000000002')]).toEqual([0, 1]);
});

test('keeps a full count for two minutes, rounded up to whole seconds', async () => {
  await storeFailedTries('9000000001', 3);
  at(119_000);
  expect(await readFailedTries('9000000001')).toBe(0);
  expect(JSON.parse((await storage.get('timeOutData')) ?? '')).toEqual([
    { startTime: expect.any(String), phoneNumber: '9000000001', invalidAttems: 3 },
  ]);
  // At 119_000 the age is exactly 119 and the entry stays; one millisecond more rounds up to 120,
  // which removes it. The reader gets 0 in both cases.
  at(119_001);
  expect(await readFailedTries('9000000001')).toBe(0);
  expect(await storage.get('timeOutData')).toBe('[]');
});

test('an unreadable record counts as none and is written afresh', async () => {
  await storage.set('timeOutData', '{oops');
  expect(await readFailedTries('9000000001')).toBe(0);
  await storeFailedTries('9000000001', 1);
  expect(await readFailedTries('9000000001')).toBe(1);
});
