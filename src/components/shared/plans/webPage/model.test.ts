/*
 * Pins down how a page's message is read and how page addresses are marked or stripped of their
 * token. The table feeds readMessage with raw text and objects, and the tests after it cover
 * invalid JSON and the two address helpers.
 */
import { settings } from '@/config/settings';
import { markedAddress, readMessage, withoutToken } from './model';

const plan = { subPlanId: 'orvana-3' };

// An appointmentId keeps endAssesment from meaning "back", and a PAY message takes its plan from
// the JSON in selection, not from the message itself.
test.each([
  ['"back"', { isBack: true }],
  [{ endAssesment: true }, { isBack: true }],
  [{ endAssesment: true, appointmentId: '1' }, { isBack: false }],
  [plan, { isBack: false, isPaying: false, plan }],
  [
    { action: 'PAY', selection: JSON.stringify(plan) },
    { isPaying: true, plan },
  ],
  [{ ...plan, currentSellingPrice: '499' }, { plan: { currentSellingPrice: 499 } }],
  [{ action: 'PAY' }, { isPaying: true, plan: undefined }],
  ['null', { isBack: false, plan: undefined }],
])('the message %j means %j', (message, meaning) => {
  // Strings go in as they are, so "back" carries its own JSON quotes. toMatchObject compares only
  // the listed fields.
  expect(readMessage(typeof message === 'string' ? message : JSON.stringify(message))).toMatchObject(meaning);
});

test('a word that is no JSON is no message', () => {
  expect(() => readMessage('back')).toThrow(SyntaxError);
});

test('only pages of our own get the marker, and get it once', () => {
  const page = `${settings.hosts.site}/terms`;
  expect(markedAddress(page)).toBe(`${page}?user_from_device=true`);
  expect(markedAddress(`${page}?a=1`)).toBe(`${page}?a=1&user_from_device=true`);
  expect(markedAddress(`${page}?user_from_device=true`)).toBeUndefined();
  expect(markedAddress('https://partner.example/')).toBeUndefined();
});

test('a reported address keeps the token to itself', () => {
  expect(withoutToken('https://a.example/x?utm_token=secret&b=1')).toBe('https://a.example/x?utm_token=&b=1');
});
