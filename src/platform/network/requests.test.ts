/*
 * Checks that addresses lose query and fragment wherever they stand in a text, and that observers
 * hear of finished requests. The requests are real, so the local back end has to answer.
 */
import { settings } from '@/config/settings';
import { observeRequests, withoutQueries, type SeenRequest } from './requests';

test.each([
  ['GET https://a.example/files?authToken=secret&m=9812345678 failed', 'GET https://a.example/files failed'],
  ['{"url":"https://a.example/x?pin=1","at":"b?"}', '{"url":"https://a.example/x","at":"b?"}'],
  ['Is it open? See https://a.example/x#token=1', 'Is it open? See https://a.example/x'],
])('cuts query texts from %s', (text, shown) => {
  expect(withoutQueries(text)).toBe(shown);
});

test('tells of requests without their query texts, and not of reports', async () => {
  const seen: SeenRequest[] = [];
  const stop = observeRequests((request) => seen.push(request));
  // Its path starts with `/services/`, so it must be missing from `seen`.
  await fetch(`${settings.localBackend}/services/remote-settings`);
  await fetch(`${settings.localBackend}/dev/outbox?mobile=9812345602`);
  // A request without an answer is told with status 0, and its error still reaches the caller.
  await expect(fetch('http://127.0.0.1:1/?token=x', { method: 'POST' })).rejects.toThrow('fetch failed');
  stop();
  await fetch(`${settings.localBackend}/dev/outbox`);
  expect(seen).toEqual([
    {
      method: 'GET',
      address: `${settings.localBackend}/dev/outbox`,
      status: 200,
      milliseconds: expect.any(Number),
    },
    { method: 'POST', address: 'http://127.0.0.1:1/', status: 0, milliseconds: expect.any(Number) },
  ]);
});
