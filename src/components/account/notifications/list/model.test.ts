/*
 * Checks how a link becomes an action and a route, how unreadable entries are dropped, and how
 * times are written.
 */
import dayjs from 'dayjs';
import { rowOf, timeText } from './model';

const entry = (actionLink: unknown) => ({
  notificatio_details: {
    push_notification_content: JSON.stringify({ title: 'T', message: 'M', cta: { actionLink } }),
  },
});

// Each case gives the link, the expected label and the expected link. 'medicine' fails because
// names are matched by case, 'Medicine%' because it cannot be decoded, and a missing link because
// it is decoded to the word 'undefined', which names no screen.
test.each([
  ['vudovuderovozi://Medicine', 'GO TO MEDICINE', 'vudovuderovozi://Medicine'],
  ['vudovuderovozi://Test?utm_source=push', 'GO TO TESTS', 'vudovuderovozi://Test?utm_source=push'],
  // Wrapped or encoded by the service, the link still has to lead where its label says.
  ['w://p/open_url_in_browser/vudovuderovozi://Consult', 'GO TO CONSULT', 'vudovuderovozi://Consult'],
  ['vudovuderovozi%3A%2F%2FDoctorSearch', 'GO TO DOCTOR SEARCH', 'vudovuderovozi://DoctorSearch'],
  ['vudovuderovozi://medicine', undefined, undefined],
  ['vudovuderovozi://Medicine%', undefined, undefined],
  [undefined, undefined, undefined],
])('%s offers %s', (actionLink, action, link) => {
  const row = rowOf(entry(actionLink));
  expect([row?.action, row?.link]).toEqual([action, link]);
});

test('an entry that cannot be read shows no row', () => {
  expect(rowOf({})).toBeUndefined();
  expect(rowOf({ notificatio_details: { push_notification_content: '{broken' } })).toBeUndefined();
});

// Today's hour has no leading zero; other days have one, after a line break. A missing instant and
// an unreadable one both give an empty text.
test('the time tells the day unless it is today', () => {
  expect(timeText(dayjs().hour(9).minute(5).toISOString())).toBe('Today, 9:05 AM');
  expect(timeText('2021-03-11T09:05:00')).toBe('11th March \n09:05 AM');
  expect([timeText(), timeText('soon')]).toEqual(['', '']);
});
