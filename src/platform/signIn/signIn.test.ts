/*
 * Takes the sign-in module through restarts to show that a session lasts until the sign-out and
 * that a refused token rejects with its code.
 */
import { restart } from '../../../jest/restart';
import { signInForTests } from '../../../jest/signIn';

const start = () => restart<typeof import('@/platform/signIn')>(() => require('@/platform/signIn'));

test('a session outlives a restart and ends with the sign-out', async () => {
  await signInForTests('9111100003');
  const second = start();
  const user = await second.currentUser();
  expect(user?.uid).toBe('9111100003');
  expect(await user?.getIdToken()).toBeTruthy();

  await second.signOut();
  // A new start has to answer from the kept session, not from what `signOut` left in memory.
  expect(await start().currentUser()).toBeNull();
});

test('a refusal names its reason', async () => {
  await expect(start().signInWithCustomToken('made-up')).rejects.toMatchObject({
    code: 'invalid-custom-token',
  });
});
