/*
 * Pins the wording of the expiry notch and the choice of card colours. The clock is frozen around
 * each test, so an end computed from `Date.now()` is still exactly as far away when the tested
 * code reads the time.
 */
import { DAY } from '@/helpers/dates';
import { getOfferExpiryText, getOfferTemplate } from './model';

const HOUR = 3_600_000;
const MINUTE = 60_000;
const template = 'Ends in {time_till_expiry}, {time_till_expiry}';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-01T10:00:00Z') }));
afterEach(() => jest.useRealTimers());

// Units are rounded down and the largest alone is named: 2 hours less a minute gives '1 Hour'. The
// second placeholder stays, since one occurrence is replaced.
test.each([
  [15 * DAY, '2 Weeks'],
  [8 * DAY, '1 Week'],
  [3 * DAY + 5 * HOUR, '3 Days'],
  [DAY + HOUR, '1 Day'],
  [2 * HOUR - MINUTE, '1 Hour'],
  [2 * MINUTE, '2 Minutes'],
  [1.5 * MINUTE, '1 Minute'],
  [40_000, 'less than a minute'],
])('%d ms before its end an offer ends in %s', (left, text) => {
  const end = new Date(Date.now() + left).toISOString();
  expect(getOfferExpiryText(end, template)).toBe(`Ends in ${text}, {time_till_expiry}`);
  expect(getOfferExpiryText(end, null)).toBeFalsy();
});

// The first case ends 400 ms ahead: less than a full second already counts as over.
test.each([new Date('2026-03-01T10:00:00.400Z'), '2026-02-28', 'soon', null])('%s is over', (end) => {
  expect(getOfferExpiryText(end, template)).toBe('Offer Expired');
});

test("a card takes the operator's colours, then those of the application", () => {
  const remote = { templates: { consultation_first: { title_text_color: '#123456' } as never } };
  expect(getOfferTemplate('consultation_first', remote).title_text_color).toBe('#123456');
  expect(getOfferTemplate('consultation_first').title_text_color).toBe('#81407C');
  expect(getOfferTemplate('unheard of', remote)).toEqual(getOfferTemplate('default'));
});
