/*
 * Drives `sharedRefresh` with a plain holder and a mocked sign-in call, checking that refusals
 * share one refresh and a stale token starts none.
 */
import { sharedRefresh } from './tokenRefresh';

test('a refresh that hangs gives up, and the next refusal starts another', async () => {
  jest.useFakeTimers();
  const ask = jest.fn<Promise<string>, []>(() => new Promise(() => {}));
  const holder = { authToken: 'old' };
  const renew = sharedRefresh(holder, ask);
  const waiting = [renew('old'), renew('old')];
  // Sixty seconds pass the limit of thirty, so the timer resolves the shared promise with false
  // and `running` is cleared.
  await jest.advanceTimersByTimeAsync(60_000);
  await expect(Promise.all(waiting)).resolves.toEqual([false, false]);
  ask.mockResolvedValue('new');
  await expect(renew('old')).resolves.toBe(true);
  expect(ask).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('a refusal of an older token needs no refresh', async () => {
  const ask = jest.fn(async () => 'newer');
  await expect(sharedRefresh({ authToken: 'new' }, ask)('old')).resolves.toBe(true);
  expect(ask).not.toHaveBeenCalled();
});
