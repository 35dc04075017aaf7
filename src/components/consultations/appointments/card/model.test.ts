/*
 * Pins down what a card shows for an appointment: its status label, hint, button titles and time
 * text. Records are built relative to the current day, so the cases hold whenever the tests run.
 * The large table fixes the minutes to the start and varies the record, and the smaller one keeps
 * the record and varies the minutes. The last test covers how the time is written when the start
 * is not near.
 */
import dayjs from 'dayjs';
import type { AppointmentRecord } from '../record';
import { actionsOf, startsSoon, getStatusLabel, timeText } from './model';

/**
 * These texts are written out here instead of being read from the string tables, so a changed
 * wording fails the tests. The comparison is exact, and the space at the end of the second one
 * counts.
 */
const VITALS = 'Fill vitals to get started with the consult journey';
const NEAR = 'Mention your condition and upload reports before the consultation starts ';

/**
 * A negative number of days lies ahead: the default of -3 subtracts minus three days and gives a
 * start three days from now. The given fields are spread last and so replace the defaults.
 */
const record = (more: Partial<AppointmentRecord>, daysAgo = -3): AppointmentRecord => ({
  id: 'a',
  patientId: 'p',
  appointmentDateTime: dayjs().subtract(daysAgo, 'day').toISOString(),
  appointmentType: 'ONLINE',
  status: 'PENDING',
  doctorInfo: { id: 'd' },
  ...more,
});

/** The sheet of the junior doctor is newer, and does not count. */
const sheets = (followUpAfterInDays: number) =>
  [
    { doctorType: 'JUNIOR', version: 3, followUpAfterInDays: 20 },
    { doctorType: 'STAR_VELORA', version: 1, followUpAfterInDays, sentToPatient: true },
  ] as AppointmentRecord['caseSheet'];

/**
 * With 5 follow-up days and a consultation today, the window ends at the start of the sixth day
 * from now, which leaves 5 whole days.
 */
const completed = (days: number, daysAgo: number, more: Partial<AppointmentRecord> = {}) =>
  record({ status: 'COMPLETED', caseSheet: sheets(days), ...more }, daysAgo);

// Each row gives the name of the case, the record, the label, the hint and the button titles in
// their order on the card.
test.each<[string, AppointmentRecord, string, string | undefined, string[]]>([
  ['that the patient has still to prepare', record({}), 'Active', VITALS, ['FILL MEDICAL DETAILS']],
  [
    'that is prepared',
    record({ isAutomatedQuestionsComplete: true }),
    'Active',
    VITALS,
    ['GO TO CONSULT ROOM'],
  ],
  [
    'under way',
    record({ status: 'IN_PROGRESS', isConsultStarted: true, isSeniorConsultStarted: true }, 0),
    'Active',
    'Join the Consult room to continue your consultation',
    ['CONTINUE CONSULT'],
  ],
  ['at a clinic', record({ appointmentType: 'PHYSICAL' }), 'Active', undefined, ['VIEW DETAILS']],
  [
    'whose doctor asks for another time',
    record({ appointmentState: 'AWAITING_RESCHEDULE' }),
    'Rescheduled',
    undefined,
    ['PICK ANOTHER SLOT'],
  ],
  ['that was missed long ago', record({ status: 'NO_SHOW' }, 40), '', undefined, ['PICK ANOTHER SLOT']],
  [
    'that was cancelled after the doctor had asked for another time',
    record({ status: 'CANCELLED', appointmentState: 'AWAITING_RESCHEDULE' }),
    'Cancelled',
    'Book another slot with the doctor to complete your consultation',
    ['BOOK AGAIN'],
  ],
  [
    'that a colleague has taken over',
    record({ status: 'TRANSFERRED', appointmentState: 'AWAITING_TRANSFER' }),
    'Transferred',
    'This appointment was transferred to another doctor, and is among your appointments with them.',
    [],
  ],
  [
    'whose doctor still answers',
    completed(5, 0),
    'Completed',
    'You can follow up with the doctor via text (5 days left)',
    ['VIEW PRESCRIPTION', 'Send Message'],
  ],
  [
    'whose doctor answers no more',
    completed(5, 5),
    'Completed',
    'Book your slot with the doctor for a follow up consultation',
    ['VIEW DETAILS', 'BOOK FOLLOW UP'],
  ],
  [
    'without a follow-up',
    completed(0, 0),
    'Completed',
    'Book your slot with the doctor for a follow up consultation',
    ['VIEW DETAILS', 'BOOK FOLLOW UP'],
  ],
  [
    'at a clinic, with a prescription',
    completed(5, 1, { appointmentType: 'PHYSICAL' }),
    'Completed',
    undefined,
    ['VIEW PRESCRIPTION', 'VIEW DETAILS'],
  ],
])('an appointment %s', (_, appointment, label, text, buttons) => {
  expect(getStatusLabel(appointment)).toBe(label);
  // 4000 minutes is far outside the half hour in which the hint changes, so the record alone
  // decides the result, whatever its date.
  const actions = actionsOf(appointment, 4000);
  expect(actions.buttons.map(({ title }) => title)).toEqual(buttons);
  expect(actions.text).toBe(text);
});

// The minutes give way to a date somewhere between 10 and 20, while the hint changes only after
// 30. The row with 20 therefore has a date together with the near hint.
test.each([
  [1, '1 MIN', NEAR],
  [10, '10 MINS', NEAR],
  [20, /^\d\d \w+ \d{4}, /, NEAR],
  [40, /^\d\d \w+ \d{4}, /, VITALS],
])('%s minutes before a consultation', (minutes, capsule, hint) => {
  const appointment = record({});
  // A plain string in the table stands for a card that counts minutes, and a pattern for one that
  // shows a date.
  expect(startsSoon(appointment, minutes)).toBe(typeof capsule === 'string');
  expect(timeText(appointment, minutes)).toMatch(capsule);
  expect(actionsOf(appointment, minutes).text).toBe(hint);
});

test('tomorrow is a day, not a date of any year', () => {
  const tomorrow = dayjs().add(1, 'day').hour(9).minute(5);
  // Nine in the morning of tomorrow is hours away even just before midnight, so the count of
  // minutes cannot take the place of the day.
  const textOf = (time: dayjs.Dayjs) =>
    timeText(record({ appointmentDateTime: time.toISOString() }), time.diff(dayjs(), 'minute'));
  expect(textOf(tomorrow)).toBe('TOMORROW, 9:05 AM');
  // The same day and month a year later must be written as a full date, which a comparison without
  // the year would get wrong.
  expect(textOf(tomorrow.add(1, 'year'))).toBe(tomorrow.add(1, 'year').format('DD MMM YYYY, h:mm A'));
});
