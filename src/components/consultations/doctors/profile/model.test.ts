/*
 * Checks the rules that turn a doctor record into buttons, prices, the mode explained first, texts
 * and weekly timings. The first table chains the functions as the page does: explainedAtFirst
 * decides isVideo, and profileButtons takes it from there. Expected times are worked out in the
 * time zone of the machine, so the timings test is not tied to one zone.
 */
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import {
  addressOf,
  doctorIdOf,
  explainedAtFirst,
  followUpNote,
  isByRequest,
  profileButtons,
  shownModes,
  specialityLine,
  timingRows,
} from './model';

type Modes = DoctorRecord['availableModes'];

/**
 * Together these flags mean requests in both modes; the row with allowBookingRequest alone shows
 * that it covers the hospital visit and leaves video bookable.
 */
const both = { allowBookingRequest: true, allowBookingRequestForOnline: true };
const payroll = { doctorType: 'PAYROLL' } as const;

test.each<[Modes, Partial<DoctorRecord>, string[], ('video' | 'visit')[]]>([
  [['BOTH'], {}, ['Book Video Consult', 'Book Hospital Visit'], ['video', 'visit']],
  [['ONLINE'], {}, ['Book Video Consult'], ['video']],
  [['PHYSICAL'], {}, ['Book Hospital Visit'], ['visit']],
  [['ONLINE', 'PHYSICAL'], {}, ['Book Hospital Visit'], ['visit']],
  [[], {}, ['Book Video Consult'], ['video']],
  [['BOTH'], both, ['Request Appointment'], ['video', 'visit']],
  [['ONLINE'], both, ['Request Video Consult'], ['video']],
  [
    ['BOTH'],
    { allowBookingRequest: true },
    ['Book Video Consult', 'Request Hospital Visit'],
    ['video', 'visit'],
  ],
  [['BOTH'], payroll, ['Book Video Consult'], ['video']],
  [['BOTH'], { ...payroll, allowBookingRequestForOnline: true }, ['Request Video Consult'], ['video']],
])('a doctor for %j, %j', (availableModes, more, titles, prices) => {
  // For ['ONLINE', 'PHYSICAL'] without 'BOTH', shownModes drops video, so the visit button stands
  // alone although isVideo is true.
  const doctor = { id: 'D', availableModes, ...more };
  const { isVideo } = explainedAtFirst(doctor, { isVideo: true, hasFollowUpNote: true });
  expect(profileButtons(doctor, isVideo).map(({ title }) => title)).toEqual(titles);
  const { isOnline, isPhysical } = shownModes(doctor);
  expect([...(isOnline ? ['video'] : []), ...(isPhysical ? ['visit'] : [])]).toEqual(prices);
});

test('payroll doctors keep their whole profile although they take requests', () => {
  expect(isByRequest({ id: 'D', ...both })).toBe(true);
  expect(isByRequest({ id: 'D', ...both, ...payroll })).toBe(false);
});

// Order counts in ['PHYSICAL', 'BOTH']: its first entry turns isVideo off, and the note goes with
// it. An empty list leaves both values as they were before.
test.each<[Modes, boolean, boolean]>([
  [['BOTH'], true, true],
  [['PHYSICAL', 'BOTH'], false, false],
  [['ONLINE', 'PHYSICAL'], true, true],
  [['PHYSICAL'], false, false],
  [[], true, true],
])('what the page of a doctor for %j explains first', (availableModes, isVideo, hasFollowUpNote) => {
  const before = { isVideo: true, hasFollowUpNote: true };
  expect(explainedAtFirst({ id: 'D', availableModes }, before)).toEqual({ isVideo, hasFollowUpNote });
});

test('the words about a doctor', () => {
  const id = 'f0c2a1de-0000-4000-8000-123456789abc';
  // The identifier has 36 characters, so the words and the hyphen in front of it fall away.
  expect(doctorIdOf({ doctorId: `dr-asha-rao-${id}` })).toBe(id);
  expect(doctorIdOf({})).toBe('');
  const doctor = { id, specialty: { name: 'Cardiology' }, salutation: 'Dr.', firstName: 'Asha' };
  expect(followUpNote({ ...doctor, chatDays: 1 })).toMatch(
    /^Dr. Asha is available for a minimum of 1 day for/,
  );
  expect(followUpNote({ ...doctor, chatDays: 7 })).toContain('minimum of 7 days for');
  expect(followUpNote({ ...doctor, chatDays: 0 })).toBeUndefined();
  expect(addressOf({ streetLine1: '', streetLine2: 'Baner' })).toBe('Baner');
});

test('the timings cover the week from Monday, in the time here', () => {
  const hours = (actualDay: string, startTime: string, consultMode: 'ONLINE' | 'BOTH' = 'ONLINE') => ({
    actualDay,
    consultMode,
    startTime,
    endTime: '10:30:00',
  });
  // Wednesday stands before Monday in the record, yet the rows must start with Monday. The two
  // Monday entries keep their own order, so 09:00 is the row marked isSameDay.
  const doctor = {
    id: 'D',
    consultHours: [hours('WEDNESDAY', '08:00:00'), hours('MONDAY', '06:00:00'), hours('MONDAY', '09:00:00')],
  };
  const here = (time: string) => {
    // The date matters because a zone's offset can change with the season; timingRows builds its
    // times on today's date too.
    const at = new Date(`${new Date().toISOString().slice(0, 10)}T${time}Z`);
    const text = at.toLocaleTimeString('en-US', { hour: '2-digit', minute: '2-digit' });
    // Some engines put a narrow no-break space before AM or PM, which would not equal a plain
    // space.
    return text.replace(/\s/, ' ');
  };
  const rows = timingRows(doctor, 'ONLINE');
  expect(rows.map(({ day }) => day.slice(0, 3)).join(' ')).toBe('MON MON TUE WED THU FRI SAT SUN');
  expect(rows.filter(({ isSameDay }) => isSameDay)).toEqual([
    { day: 'MONDAY', isSameDay: true, time: `${here('09:00:00')} - ${here('10:30:00')}` },
  ]);
  // Two of the seven days have hours, which leaves five without; the second Monday row brings the
  // total to eight.
  expect(rows.filter(({ time }) => time === 'NO SLOTS AVAILABLE')).toHaveLength(5);
  expect(timingRows(doctor, 'PHYSICAL')).toEqual([]);
});

test.each([
  [0, 'CARDIOLOGY | 0 YRS EXP'],
  [1, 'CARDIOLOGY | 1 YR EXP'],
  [12, 'CARDIOLOGY | 12 YRS EXP'],
  [null, 'CARDIOLOGY'],
])('the speciality with %s years of practice', (experience, line) => {
  expect(specialityLine({ id: 'D', specialty: { name: 'Cardiology' }, experience })).toBe(line);
});
