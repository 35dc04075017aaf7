/*
 * Checks with fake timers that a newer load or a stop silences the loads before it.
 */
import { createNewestWins } from './newestWins';

beforeAll(() => void jest.useFakeTimers());

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

test('an older load changes nothing any more, whether it brings an answer or fails', async () => {
  const { run } = createNewestWins();
  const seen: unknown[] = [];
  const outcome = { onAnswer: (answer: unknown) => seen.push(answer), onFailure: () => seen.push('failed') };
  const slow = Promise.withResolvers<string>();
  const broken = Promise.withResolvers<string>();
  run(() => slow.promise, outcome);
  run(() => broken.promise, outcome);
  run(() => Promise.resolve('newest'), outcome);
  // No time passes here; this only lets promises that are settled reach their callbacks.
  await pass(0);
  slow.resolve('oldest');
  broken.reject(new Error('too late'));
  await pass(0);
  expect(seen).toEqual(['newest']);
});

test('only the last of several quick texts is asked for, and none after a stop', async () => {
  const { run, stop } = createNewestWins();
  const asked: string[] = [];
  const type = (text: string) => run(async () => void asked.push(text), { onAnswer: () => {} }, 20);
  // Each text clears the timer of the one before it, so after 20 ms only "cardi" is sent.
  for (const text of ['car', 'card', 'cardi']) type(text);
  await pass(20);
  type('cardio');
  stop();
  // Well beyond the pause of 20 ms: a timer that survived the stop would have fired.
  await pass(60);
  expect(asked).toEqual(['cardi']);
});
