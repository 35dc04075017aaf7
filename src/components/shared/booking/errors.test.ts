/*
 * Checks which sentence a failed booking gets: the word after the first colon of the message picks
 * the text, and an uncertain outcome comes before that word.
 */
import { SaveError } from '@/helpers/settle';
import { bookingErrorText } from './errors';

// 'BOOKING_LIMIT_EXCEEDED: 3' is cut at its colons, so the 3 is dropped; 'No answer' has no colon,
// hence no code to show.
test.each([
  ['GraphQL error: APPOINTMENT_EXIST_ERROR', /^Oops ! The selected slot is unavailable/],
  ['GraphQL error: BOOKING_LIMIT_EXCEEDED: 3', /^Sorry! You have cancelled 3 appointments/],
  ['GraphQL error: DOCTOR_SLOT_BLOCKED', /^Slot you are trying to book is no longer available/],
  ['GraphQL error: Internal Error', /^Booking failed, please call on /],
  ['GraphQL error: INVALID_COUPON', /^Something went wrong\. Error Code: INVALID_COUPON\.$/],
  ['No answer', /^Something went wrong\.$/],
])('says of "%s" why nothing was booked', (message, text) => {
  expect(bookingErrorText(new SaveError('refused', message))).toMatch(text);
});

// Read as a code, this message would give "Error Code: gone".
test('does not call a booking failed that may have gone through', () => {
  expect(bookingErrorText(new SaveError('unsure', 'Network error: gone'))).toMatch(
    /^The connection was lost/,
  );
});
