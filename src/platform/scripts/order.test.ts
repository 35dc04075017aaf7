/*
 * Drives inOrderOfTaps with a loader whose files arrive when the test says so, and reads from
 * `asked` in which order they were requested. It is one long scenario: occupied places, the count
 * of taps and the running pause carry over from step to step, so a step cannot be moved or dropped
 * alone.
 */
import { ahead } from '@/common/ahead';
import { inOrderOfTaps } from './index.web';

/**
 * Stays a real timer, so that all pending promise callbacks run first, while the pause of 500 ms
 * moves only by hand.
 */
const settle = () => new Promise<void>((resolve) => setImmediate(resolve));

beforeEach(() => void jest.useFakeTimers({ doNotFake: ['setImmediate'] }));
afterEach(() => void jest.useRealTimers());

test('what a tap asks for comes first, what is fetched ahead last, and nothing is lost', async () => {
  let tap = () => {};
  const window = globalThis.window as unknown as { addEventListener?: unknown };
  window.addEventListener = (kind: string, listener: () => void) => {
    if (kind === 'click') tap = listener;
  };
  const asked: string[] = [];
  const arrive = new Map<string, () => void>();
  const coming = new Map<string, Promise<void>>();
  // The bundler's runtime asks for a file once.
  const fetch = inOrderOfTaps(([file = '']) => {
    const come =
      coming.get(file) ??
      new Promise<void>((resolve, reject) => {
        asked.push(file);
        arrive.set(file, () => (file === 'lost' ? reject(new Error('No network')) : resolve()));
      });
    coming.set(file, come);
    return come;
  });

  const before = fetch(['1', '2', '3', '4', '5', 'lost', '7', '8', 'shared']);
  await settle();
  // Six files may come at once; '7', '8' and 'shared' wait.
  expect(asked).toEqual(['1', '2', '3', '4', '5', 'lost']);

  tap();
  // 'shared' is still waiting and now counts as asked for after the tap, ahead of '7' and '8'. It
  // entered the queue before 'screen' and so goes first. '1' is already coming and takes no new
  // place.
  const opened = fetch(['screen', 'shared', '1']);
  arrive.get('lost')!();
  await expect(before).rejects.toThrow('No network');
  arrive.get('1')!();
  await settle();
  expect(asked.slice(6)).toEqual(['shared', 'screen']);
  for (const file of ['shared', 'screen']) arrive.get(file)!();
  await opened;
  const second = fetch(['second']);
  await settle();
  // The files of the tap have just arrived, so '7' and '8' are held back by the pause, but a file
  // asked for since that tap is not.
  expect(asked.slice(8)).toEqual(['second']);
  arrive.get('second')!();
  await second;
  jest.advanceTimersByTime(500);
  await settle();
  expect(asked.slice(9)).toEqual(['7', '8']);

  const later = ahead(() => fetch(['later1', 'later2', 'later3', 'later4']));
  for (const file of ['2', '3', '4', '5', '7']) arrive.get(file)!();
  await settle();
  // Only '8' is still coming, and files fetched ahead may bring the total to three: two places are
  // free.
  expect(asked.slice(11)).toEqual(['later1', 'later2']);
  // Asked for in earnest, 'later4' leaves the files fetched ahead: the limit of six now applies to
  // it, and it passes 'later3'.
  void fetch(['later4']);
  await settle();
  expect(asked.slice(13)).toEqual(['later4']);
  for (const file of ['8', 'later1', 'later2', 'later4']) arrive.get(file)!();
  await settle();
  jest.advanceTimersByTime(500);
  await settle();
  arrive.get('later3')!();
  await later;
});
