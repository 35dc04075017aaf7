/*
 * Follows reports from `report` to the local back end and reads them back there by the phone
 * number that they carry. The tests that count events use a number each, so that none sees those
 * of another. Sending goes through a mock that can be made to fail, reading through the real
 * `fetch`, which therefore does not count as a call.
 */
import { waitFor } from '@testing-library/react-native';
import { settings } from '@/config/settings';
import { storage } from '@/platform/storage';
import { restart } from '../../../jest/restart';

const realFetch = globalThis.fetch;
const send = jest.fn(realFetch);

const start = () => restart<typeof import('.')>(() => require('.')).report;

async function eventsOf(mobile: string) {
  const answer = await realFetch(`${settings.localBackend}/dev/events?mobile=${mobile}`);
  return (await answer.json()) as { name: string; data?: unknown }[];
}

beforeEach(() => {
  globalThis.fetch = send;
  send.mockClear();
});
afterEach(() => {
  globalThis.fetch = realFetch;
});

test('a burst of reports leaves in one request, as it was when reported and without secrets', async () => {
  await storage.set('phoneNumber', '9111100004');
  const report = start();
  // Both names resemble secrets, "pin" and "secret", but the lookaheads in `maskSecrets` let them
  // through.
  const told = { 'Pin Code': '500033', 'Secretary Name': 'Front Desk' };
  const data = { step: 1, authToken: 'abc', note: 'sent Bearer abc.def', ...told };
  void report({ service: 'test', name: 'first', data });
  // Comes after the call but before the batch leaves: `report` copies its data before it first
  // waits, so step 1 is sent.
  data.step = 2;
  for (let n = 0; n < 20; n++) void report({ service: 'test', name: `event ${n}` });

  await waitFor(async () => expect(await eventsOf('9111100004')).toHaveLength(21));
  expect(send).toHaveBeenCalledTimes(1);
  expect((await eventsOf('9111100004'))[0]).toMatchObject({
    name: 'first',
    data: { step: 1, authToken: '***', note: 'sent ***', ...told },
  });
});

test('what could not be sent goes out after the next start', async () => {
  await storage.set('phoneNumber', '9111100005');
  // Reaches `send` as a `ServiceError` with the code "network", the one failure after which a
  // batch is kept instead of dropped.
  send.mockRejectedValueOnce(new TypeError('offline'));
  void start()({ service: 'test', name: 'crash' });
  await waitFor(async () => expect(await storage.get('unsentReports')).toContain('crash'));

  // Stored reports are put in front of the waiting ones, hence "crash" arrives first.
  void start()({ service: 'test', name: 'started again' });
  await waitFor(async () =>
    expect((await eventsOf('9111100005')).map(({ name }) => name)).toEqual(['crash', 'started again']),
  );
  // A copy left in the storage would be sent again at the following start.
  await waitFor(async () => expect(await storage.get('unsentReports')).toBeNull());
});

test('nothing of a user who signed out without a network goes back to the device', async () => {
  await storage.set('phoneNumber', '9111100006');
  // After two losses the delay has grown from 500 ms to 2 s and then 8 s; the third attempt gets
  // through.
  send.mockRejectedValueOnce(new TypeError('offline')).mockRejectedValueOnce(new TypeError('offline'));
  const report = start();
  await report({ service: 'test', name: 'of the user' });
  await storage.removeMany(await storage.allKeys());
  await report({ service: 'test', name: 'of nobody' });

  await waitFor(async () => expect(await storage.get('unsentReports')).toContain('of nobody'));
  // `store` leaves out entries whose number is not the current one, here null. They stay in
  // memory, from where they are still sent.
  expect(await storage.get('unsentReports')).not.toMatch(/of the user|9111100006/);
  // The network is back: both arrive.
  await waitFor(async () => expect(await eventsOf('9111100006')).toHaveLength(1));
});

test('a record that cannot be written down harms nobody', async () => {
  const endless: Record<string, unknown> = {};
  // `JSON.stringify` throws on a cycle; `report` makes its copy inside its `try`, so the entry is
  // dropped and the promise still resolves.
  endless.self = endless;
  await expect(start()({ service: 'test', name: 'endless', data: endless })).resolves.toBeUndefined();
});
