/*
 * Checks the search screen by typing and pressing as a user would, and checks the model's choice
 * of buttons and times directly. The screen tests pass their appointments as route parameters.
 * Dates are counted from now, so that an appointment stays ahead or over whenever the tests run.
 */
import { screen, userEvent } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { ConsultDataProvider } from '@/providers/ConsultData';
import { doctorWho } from '../../../../../jest/doctorWho';
import { showTo } from '../../../../../jest/showScreen';
import type { AppointmentRecord } from '../record';
import { actionsOf, capsuleText } from './model';
import { SearchAppointmentScreen } from './SearchAppointmentScreen';

/**
 * `daysAgo` counts backwards, so a negative number lies ahead: the default of -3 puts the
 * appointment three days from now, and 20 puts it twenty days back. `more` comes last and can
 * replace any member, the date included.
 */
const record = (more: Partial<AppointmentRecord>, daysAgo = -3): AppointmentRecord => ({
  id: 'a',
  patientId: 'p',
  appointmentDateTime: dayjs().subtract(daysAgo, 'day').toISOString(),
  appointmentType: 'ONLINE',
  status: 'PENDING',
  ...more,
});

const doctor = (displayName: string, name: string) => ({ id: displayName, displayName, specialty: { name } });

const Screen = () => (
  <ConsultDataProvider>
    <SearchAppointmentScreen />
  </ConsultDataProvider>
);

// Typing adds to what the field holds. "da" is part of "Das" but too short to search; "dasDer" is
// found across the joint of "Dr. Mira Das" and "Dermatology"; "dasDerx" matches nothing.
test('finds by doctor and speciality, from three letters on', async () => {
  await showTo('9817102001', Screen, {
    valAllAppointments: [
      record({ id: '1', doctorInfo: doctor('Dr. Mira Das', 'Dermatology') }),
      record({ id: '2', doctorInfo: doctor('Dr. Ravi Sen', 'Cardiology') }),
    ],
  });
  const field = screen.getByPlaceholderText('Search by doctor name or speciality');
  await userEvent.type(field, 'da');
  expect(screen.getByText('Want to book an appointment?')).toBeOnTheScreen();
  // The end of the one and the beginning of the other.
  await userEvent.type(field, 'sDer');
  await screen.findByText('Dr. Mira Das');
  expect(screen.queryByText('Dr. Ravi Sen')).toBeNull();
  await userEvent.type(field, 'x');
  await screen.findByText('Want to book an appointment?');
});

test('books a follow-up in every way that the doctor consults', async () => {
  // The booking asks the server for the doctor by id, so this test needs one that the server
  // knows, and one with both modes for both labels to appear.
  const { id } = await doctorWho('9817102002', ({ consultMode }) => consultMode === 'BOTH');
  const doctorInfo = { ...doctor('Dr. Mira Das', 'Dermatology'), id };
  const over = record({ status: 'COMPLETED', doctorId: id, doctorInfo }, 20);
  await showTo('9817102002', Screen, { valAllAppointments: [over] });
  await userEvent.type(screen.getByPlaceholderText('Search by doctor name or speciality'), 'mira');
  await userEvent.press(await screen.findByText('BOOK FOLLOW UP'));
  await screen.findByLabelText('Consult Online');
  expect(screen.getByLabelText('Meet In Person')).toBeOnTheScreen();
});

// Several rows pin the order of the checks in `actionsOf`. A missed appointment offers another
// slot even after 40 days, and a completed or cancelled one ignores an `AWAITING_RESCHEDULE` left
// in its state.
test.each([
  ['a visit to come', record({ appointmentType: 'PHYSICAL' }), ['VIEW DETAILS']],
  ['missed', record({ status: 'NO_SHOW' }, 40), ['PICK ANOTHER SLOT']],
  [
    'to be moved for a doctor who had begun',
    record({ status: 'IN_PROGRESS', appointmentState: 'AWAITING_RESCHEDULE' }),
    ['PICK ANOTHER SLOT'],
  ],
  ['cancelled', record({ status: 'CANCELLED', appointmentState: 'AWAITING_RESCHEDULE' }), ['BOOK AGAIN']],
  ['just over', record({ status: 'COMPLETED' }, 1), ['Send Message']],
  [
    'over, though its doctor had first wanted to move it',
    record({ status: 'COMPLETED', appointmentState: 'AWAITING_RESCHEDULE' }, 1),
    ['Send Message'],
  ],
  ['long over', record({ status: 'COMPLETED' }, 8), ['VIEW DETAILS', 'BOOK FOLLOW UP']],
  [
    'just over, with a doctor who answers no questions after it',
    record(
      { status: 'COMPLETED', caseSheet: [{ followUpAfterInDays: 0 }] as AppointmentRecord['caseSheet'] },
      0,
    ),
    ['VIEW DETAILS', 'BOOK FOLLOW UP'],
  ],
])('what can be done about an appointment that is %s', (_, appointment, titles) => {
  expect(actionsOf(appointment).buttons.map(({ title }) => title)).toEqual(titles);
});

test('writes the time of an appointment as short as its day allows', () => {
  const textAt = (time: dayjs.Dayjs) =>
    capsuleText(record({ appointmentDateTime: time.toISOString() }), time.diff(dayjs(), 'minute'));
  // The day of the phone, which may be another than that in Greenwich.
  expect(textAt(dayjs().hour(0).minute(5))).toMatch(/^(12:05 AM|\d+ MINS?)$/);
  // Shortly before the time in question the capsule counts minutes instead, so both forms must
  // pass.
  expect(textAt(dayjs().hour(23).minute(59))).toMatch(/^(11:59 PM|\d+ MINS?)$/);
  expect(textAt(dayjs('2024-03-14T17:30'))).toBe('14 Mar, 5:30 PM');
  // The minutes are believed over the date, which here lies three days ahead.
  expect(capsuleText(record({}), 1)).toBe('1 MIN');
});
