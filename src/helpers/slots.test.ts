import { inTimeZones, setClock } from '../../jest/timeZones';
import * as slots from './slots';

const at = (local: string) => new Date(local).toISOString();
const times = (groups: slots.SlotGroup[]) => groups.map(({ label, time }) => [label, time]);

inTimeZones(() => {
  beforeEach(() => setClock('2024-06-14T10:00:00'));
  afterEach(() => jest.useRealTimers());

  const tomorrow = (...hours: string[]) => hours.map((hour) => at(`2024-06-15T${hour}`));

  test('slots fall into parts of the day, both ends included', () => {
    const given = tomorrow(
      '00:00',
      '05:59',
      '06:00',
      '12:00:59',
      '12:01',
      '17:00',
      '17:01',
      '21:00',
      '21:01',
      '23:59',
    );
    expect(times(slots.divideSlots(given, '2024-06-15'))).toEqual([
      ['Morning', tomorrow('06:00', '12:00:59')],
      ['Afternoon', tomorrow('12:01', '17:00')],
      ['Evening', tomorrow('17:01', '21:00')],
      ['Night', tomorrow('00:00', '05:59', '21:01', '23:59')],
    ]);
    expect(times(slots.generateTimeSlots(given, '2024-06-15'))).toEqual([
      ['12 AM - 6 AM', tomorrow('00:00', '05:59')],
      ['6 AM - 12 PM', tomorrow('06:00')],
      ['12 PM - 6 PM', tomorrow('12:00:59', '12:01', '17:00', '17:01')],
      ['6 PM - 12 AM', tomorrow('21:00', '21:01', '23:59')],
    ]);
  });

  test('today offers what is still to come today', () => {
    const evening = at('2024-06-14T18:00');
    const given = [at('2024-06-14T10:00'), 'soon', evening, ...tomorrow('09:00')];
    for (const date of [undefined, '2024-06-14'])
      expect(slots.divideSlots(given, date).flatMap(({ time }) => time)).toEqual([evening]);
  });

  test.each([
    ['2024-06-14T10:00:59', 'Available in 1 min', 'Consult in 1 min', 'Consult Today'],
    ['2024-06-14T10:20', 'Available in 20 mins', 'Consult in 20 mins', 'Consult Today'],
    ['2024-06-14T15:30', 'Available at 03:30 PM', 'Consult at 03:30 PM', 'Consult Today'],
    ['2024-06-15T06:00', 'Available at 06:00 AM', 'Consult at 06:00 AM', 'Consult Today'],
    ['2024-06-15T10:00', 'Available Tomorrow at 10:00 AM', 'Consult Tomorrow', 'Consult Tomorrow'],
    ['2024-06-15T23:59', 'Available Tomorrow at 11:59 PM', 'Consult Tomorrow', 'Consult Tomorrow'],
    ['2024-06-16T00:00', 'Available in 2 days', 'Consult in 2 days', 'Available in 2 days'],
    ['2024-07-29T10:00', 'Available after a month', 'Consult in 45 days', 'Available after a month'],
    ['2024-06-14T09:59', 'BOOK APPOINTMENT', 'BOOK APPOINTMENT', 'BOOK APPOINTMENT'],
    [undefined, 'BOOK APPOINTMENT', 'BOOK APPOINTMENT', 'BOOK APPOINTMENT'],
    ['', 'Available', 'Book Consult', 'Available'],
  ])('a doctor who is free at %s: %s', (time, available, consult, consultMode) => {
    expect(slots.nextAvailability(time)).toBe(available);
    expect(slots.nextAvailability(time, 'Consult')).toBe(consult);
    expect(slots.nextAvailability(time, undefined, true)).toBe(consultMode);
  });

  test('the day after tomorrow stays two days away on the night when the clocks go forward', () => {
    setClock('2024-03-09T23:30:00');
    expect(slots.nextAvailability('2024-03-11T00:00:00')).toBe('Available in 2 days');
  });
});

test.each([
  [slots.formatTestSlot('13:00'), '01:00 PM'],
  [slots.formatTestSlot('00:05'), '12:05 AM'],
  [slots.convert12To24Format('07:30 PM'), '19:30'],
  [slots.convert12To24Format('12:05 AM'), '00:05'],
  [slots.formatTestSlot('soon'), 'Invalid date'],
  [slots.formatTestSlot('25:00'), 'Invalid date'],
  [slots.formatTestSlotWithBuffer('13:00-13:30'), '01:00 PM - 01:40 PM'],
  [slots.formatTestSlotWithBuffer('23:30 - 24:00'), '11:30 PM - 12:10 AM'],
  [slots.addSlotDuration('11:30 PM', 60), '12:30 am'],
  [slots.addSlotDuration('12:10 AM', 5), '12:15 am'],
  [slots.addSlotDurationInCaps('13:30', 45), '02:15 PM'],
  [slots.slotStart('2024-06-14', '07:30 PM').format('DD HH:mm'), '14 19:30'],
  [slots.slotStart('2024-06-14', 'soon').isValid(), false],
])('%s is %s', (shown, expected) => {
  expect(shown).toBe(expected);
});
