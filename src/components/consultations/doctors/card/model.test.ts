/*
 * Checks which buttons and which free times a doctor card offers for each mode of consulting and
 * each kind of booking by request. The cases start from a bare record and add one or two fields,
 * so each expectation hangs on those fields alone.
 */
import type { DoctorRecord, Mode } from '@/helpers/consultations/doctorRecord';
import { bookingButtons, nextSlots } from './model';

const own: DoctorRecord = { id: 'D' };
/**
 * Both flags together turn the two buttons into a single 'Request Appointment'; either flag alone
 * changes only its own button.
 */
const byRequest = { allowBookingRequest: true, allowBookingRequestForOnline: true };

test.each<[Mode, DoctorRecord, string[]]>([
  ['BOTH', own, ['Book Video Consult', 'Book Hospital Visit']],
  ['ONLINE', own, ['Book Video Consult']],
  ['PHYSICAL', own, ['Book Hospital Visit']],
  [
    'BOTH',
    { ...own, doctorCardActiveCTA: { ONLINE: 'Consult Now' } },
    ['Consult Now', 'Book Hospital Visit'],
  ],
  ['BOTH', { ...own, allowBookingRequest: true }, ['Book Video Consult', 'Request Hospital Visit']],
  ['BOTH', { ...own, allowBookingRequestForOnline: true }, ['Request Video Consult', 'Book Hospital Visit']],
  ['BOTH', { ...own, ...byRequest }, ['Request Appointment']],
  ['PHYSICAL', { ...own, allowBookingRequest: true }, ['Request Hospital Visit']],
])('the buttons for %s of %j', (mode, doctor, titles) => {
  expect(bookingButtons(doctor, mode).map(({ title }) => title)).toEqual(titles);
  // The same mode is given through the record this time, which covers the default taken from
  // offeredMode.
  expect(bookingButtons({ ...doctor, consultMode: mode }).map(({ title }) => title)).toEqual(titles);
  // The expected flags are read off the titles, so a new title for a request has to begin with
  // 'Request'.
  expect(bookingButtons(doctor, mode).map(({ isRequest }) => isRequest)).toEqual(
    titles.map((title) => title.startsWith('Request')),
  );
});

test('free times show for each way to consult, and not for visits by request', () => {
  const slots = { onlineSlot: 'online', physicalSlot: 'visit' };
  const times = (doctor: Partial<DoctorRecord>) =>
    nextSlots({ ...own, doctorNextAvailSlots: slots, ...doctor }).map(({ time }) => time);
  expect(times({ consultMode: 'BOTH' })).toEqual(['online', 'visit']);
  expect(times({ consultMode: 'PHYSICAL' })).toEqual(['visit']);
  // A record that names no mode counts as online, so the visit slot is left out although it is
  // filled.
  expect(times({})).toEqual(['online']);
  expect(times({ consultMode: 'BOTH', allowBookingRequest: true })).toEqual([]);
});
