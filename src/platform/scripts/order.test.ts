import { inOrderOfTaps } from './index.web';

const settle = () => new Promise<void>((resolve) => setImmediate(resolve));

test('what a tap asks for comes before all that was fetched ahead, and nothing is lost', async () => {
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

  const ahead = fetch(['1', '2', '3', '4', '5', 'lost', '7', '8', 'shared']);
  await settle();
  expect(asked).toEqual(['1', '2', '3', '4', '5', 'lost']);

  tap();
  const opened = fetch(['screen', 'shared', '1']);
  arrive.get('lost')!();
  await expect(ahead).rejects.toThrow('No network');
  arrive.get('1')!();
  await settle();
  expect(asked.slice(6)).toEqual(['shared', 'screen']);
  for (const file of ['shared', 'screen']) arrive.get(file)!();
  await opened;
  expect(asked.slice(8)).toEqual(['7', '8']);
});
