/*
 * Checks how a refused key request ends: a 404 lets `ready` resolve without calling `apply`, while
 * a 500 makes it reject.
 */
import { createKey } from './key';

test('the channels open without a key where nobody hands any out, but not while that fails', async () => {
  const apply = jest.fn();
  const asked = jest.spyOn(globalThis, 'fetch');
  asked.mockResolvedValue(new Response('', { status: 404 }));
  await createKey(apply).ready();
  asked.mockResolvedValue(new Response('', { status: 500 }));
  await expect(createKey(apply).ready()).rejects.toThrow('status-500');
  expect(apply).not.toHaveBeenCalled();
  asked.mockRestore();
});
