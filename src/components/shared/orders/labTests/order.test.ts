/*
 * Checks the slot texts of a visit, the filtering of removed lines and the writing of amounts,
 * with the slot cases registered through inTimeZones.
 */
import { rupees } from '@/helpers/money';
import { inTimeZones } from '../../../../../jest/timeZones';
import { shownItems, slotTextsOf } from './order';

inTimeZones(() => {
  // 01:30 UTC is 07:00 at +05:30, and the order's own 30 minutes end it at 07:30. Without a
  // duration the default applies: 02:30 PM runs to 03:15 PM, and the written end is ignored.
  test.each([
    [
      { slotDateTimeInUTC: '2024-03-05T01:30:00.000Z', attributesObj: { slotDurationInMinutes: 30 } },
      { time: '07:00 AM - 07:30 AM', day: 'Tue, 05 Mar 2024' },
    ],
    // Without a moment the written time counts, in either way of writing it.
    [
      { slotTimings: '02:30 PM - 03:00 PM', diagnosticDate: '2024-03-05' },
      { time: '02:30 PM - 03:15 PM', day: 'Tue, 05 Mar 2024' },
    ],
    [{ slotTimings: '14:30-15:00' }, { time: '02:30 PM - 03:15 PM', day: undefined }],
    [{}, { time: undefined, day: undefined }],
  ])('the visit of %j', (order, texts) => expect(slotTextsOf(order)).toEqual(texts));
});

test('what was taken out of an order is not shown, and amounts have their paisa', () => {
  expect(shownItems([{ id: 1 }, null, { id: 2, isRemoved: true }])).toEqual([{ id: 1 }]);
  expect(rupees(3 * 499.1)).toBe('₹1497.30');
});
