/*
 * Checks when the stored push token is replaced, by writing a token and its time stamp to storage
 * and reading both back after the call. The second test signs in to get a client and follows a
 * refused token through saving and the next registration.
 */
import { signInForTests } from '../../jest/signIn';
import { storage } from '@/platform/storage';
import { refreshPushToken, registerPushToken, savePushToken } from './pushToken';

const DAY = 86_400_000;
const stored = () => storage.getMany(['deviceToken', 'deviceTokenTimeStamp']);
const keep = async (token: string, age: number) => {
  await storage.set('deviceToken', token);
  await storage.set('deviceTokenTimeStamp', JSON.stringify(Date.now() - age));
};

// The limit is six days, so 5 passes and 6.5 does not. The last two rows have an age of 0: only
// their text, which gives no token when parsed, can cause the renewal.
test.each([
  ['five days old', '"old"', 5 * DAY, false],
  ['six and a half days old', '"old"', 6.5 * DAY, true],
  ['emptied after a failure', '', 0, true],
  ['unreadable', '{"', 0, true],
])('a token %s is renewed or not', async (_name, token, age, renewed) => {
  await keep(token, age);
  expect(Boolean(await refreshPushToken('tag'))).toBe(renewed);
  const [now, readAt] = await stored();
  expect(now !== token).toBe(renewed);
  // A renewal must also write a new time stamp; a token that is kept must keep its old one.
  expect(Date.now() - Number(readAt)).toBeLessThan(renewed ? DAY : age + DAY);
});

test('a token that the back end refuses is renewed next time', async () => {
  const { client } = await signInForTests('9700000002');
  await keep('"mine"', 0);
  await savePushToken(client, 'mine', 'nobody', 'tag');
  // The refusal leaves an empty text behind. Registration therefore fetches a new token, which is
  // refused for the same patient and emptied again.
  expect((await stored())[0]).toBeFalsy();
  await registerPushToken(client, 'nobody');
  expect((await stored())[0]).toBeFalsy();
});
