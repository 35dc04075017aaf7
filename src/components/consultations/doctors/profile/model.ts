/*
 * Turns a doctor record into the plain values that the profile renders: buttons, prices to show,
 * the way to consult it explains, texts, addresses and weekly timings. Nothing here keeps state,
 * though timings also depend on the current date and the device's time zone. explainedAtFirst
 * gives the starting choice, whose isVideo is later handed to profileButtons, which combines it
 * with shownModes. Payroll doctors get no visit price and no hospital.
 */
import { common } from '@/config/strings/common';
import { consultation, consultModeTab, consultType } from '@/config/strings/consultations';
import { requestMode, type DoctorRecord, type Mode } from '@/helpers/consultations/doctorRecord';
import { dateFormatterDDMM } from '@/helpers/dates';
import { countOf, ifKnown } from '@/helpers/text';

export type DoctorDetailsParams = {
  doctorId?: string;
  callSaveSearch?: string;
  autoRedirectToSlotSelection?: boolean;
  consultModeSelected?: string;
  fromPastSearch?: boolean;
  fromDeeplink?: boolean;
  isDeeplink?: boolean;
  mediaSource?: string;
  cleverTapAppointmentAttributes?: { source?: string; appointmentCTA?: string };
  movedFromDealPage?: boolean;
  dealId?: string;
};

export const EVENT_SOURCE = 'VC Doctor Profile';
/**
 * Counted from the end of the link's value; a value of this length or shorter comes back whole.
 */
const LONGEST_ID = 36;

/** Links put words before the identifier of a doctor. */
export const doctorIdOf = ({ doctorId = '' }: DoctorDetailsParams) => doctorId.slice(-LONGEST_ID);

export const isPayroll = (doctor?: DoctorRecord) => doctor?.doctorType === 'PAYROLL';

/** The doctor takes appointments by request only. */
export const isByRequest = (doctor: DoctorRecord) => !isPayroll(doctor) && requestMode(doctor) !== undefined;

/**
 * Looks for the literal entry: ['BOTH'] offers neither 'ONLINE' nor 'PHYSICAL' here, so callers
 * have to test for 'BOTH' themselves. Missing modes offer nothing.
 */
const offers = ({ availableModes }: DoctorRecord, mode: Mode) => availableModes?.includes(mode) ?? false;

/** The ways to consult that have a price and a button of their own. */
export function shownModes(doctor: DoctorRecord) {
  const hasBoth = offers(doctor, 'BOTH');
  const hasPhysical = offers(doctor, 'PHYSICAL');
  // Video is also the fallback when no mode is listed. A listed 'PHYSICAL' without 'BOTH' turns
  // video off, even next to 'ONLINE'.
  return { isOnline: hasBoth || !hasPhysical, isPhysical: !isPayroll(doctor) && (hasBoth || hasPhysical) };
}

/** Which way to consult the page explains, and whether it tells of the chat that follows. */
export type Explained = { isVideo: boolean; hasFollowUpNote: boolean };

/**
 * The first listed mode decides isVideo, and without one the earlier value stays. The note can be
 * switched off here but not on, since it also needs before.hasFollowUpNote.
 */
export function explainedAtFirst(doctor: DoctorRecord, before: Explained): Explained {
  const first = doctor.availableModes?.[0];
  // With 'BOTH' listed the order decides, otherwise the lack of 'ONLINE' does: ['PHYSICAL',
  // 'BOTH'] gives true, ['BOTH', 'PHYSICAL'] gives false.
  const isForVisits = offers(doctor, 'BOTH') ? first === 'PHYSICAL' : !offers(doctor, 'ONLINE');
  return {
    isVideo: first ? first !== 'PHYSICAL' : before.isVideo,
    hasFollowUpNote: before.hasFollowUpNote && !(isForVisits && offers(doctor, 'PHYSICAL')),
  };
}

export type ProfileButton = { mode: Mode; isRequest: boolean; title: string };

export function profileButtons(doctor: DoctorRecord, isVideo: boolean): ProfileButton[] {
  const byRequest = requestMode(doctor);
  // A doctor with no listed mode counts as taking both, so requests for 'BOTH' still lead to the
  // single appointment button.
  const takesBoth = offers(doctor, 'BOTH') || !(offers(doctor, 'ONLINE') || offers(doctor, 'PHYSICAL'));
  if (byRequest === 'BOTH' && takesBoth)
    return [{ mode: 'BOTH', isRequest: true, title: consultation.reqAppointment }];

  const { isOnline, isPhysical } = shownModes(doctor);
  const button = (mode: 'ONLINE' | 'PHYSICAL', request: string, book: string): ProfileButton => {
    // Each mode is judged alone: with ['BOTH'] and requests for 'PHYSICAL', video is booked
    // directly while the visit is requested.
    const isRequest = byRequest === mode || byRequest === 'BOTH';
    return { mode, isRequest, title: isRequest ? request : book };
  };
  // Without the test of isVideo, a payroll doctor with just ['PHYSICAL'] would get no button,
  // because shownModes turns both ways off.
  return [
    ...(isOnline ? [button('ONLINE', consultation.reqOnlineConsult, common.bookVideoConsult)] : []),
    ...(isPhysical || !isVideo
      ? [button('PHYSICAL', consultation.reqHospitalVisit, common.bookHospitalVisit)]
      : []),
  ];
}

/**
 * 'BOTH' falls to the video tab, since a single tab has to be chosen.
 */
export const slotModeOf = (mode: Mode) =>
  mode === 'PHYSICAL' ? consultModeTab.HOSPITAL_VISIT : consultModeTab.VIDEO_CONSULT;

/** The doctor's hospital; none for payroll doctors, who see nobody in person. */
export const hospitalOf = (doctor?: DoctorRecord) =>
  isPayroll(doctor)
    ? undefined
    : doctor?.doctorHospital?.find((entry) => entry?.facility?.facilityType === 'HOSPITAL')?.facility;

/** Where the doctor sees people. */
export const facilitiesOf = (doctor: DoctorRecord) =>
  isPayroll(doctor) ? [] : (doctor.doctorHospital?.flatMap((entry) => entry?.facility ?? []) ?? []);

/**
 * '<b>Heart</b> care' becomes 'Heart care', and null becomes an empty text. Character entities are
 * not decoded.
 */
export const plainText = (html?: string | null) => (html ?? '').replace(/<[^>]+>/g, '').trim();

/**
 * The comparison with null keeps 0 years, which a plain truth test would drop. Number lets the
 * text '1' take the singular as well.
 */
export const specialityLine = ({ specialty, experience }: DoctorRecord) =>
  [specialty?.name, experience != null && `${experience} YR${Number(experience) === 1 ? '' : 'S'} EXP`]
    .filter(Boolean)
    .join(' | ')
    .toUpperCase();

export function followUpNote({ salutation, firstName, chatDays }: DoctorRecord) {
  if (!chatDays || chatDays <= 0) return undefined;
  const days = countOf(chatDays, 'day');
  // The placeholder is replaced together with its word, so that one day does not read '1 days'.
  // Trimming removes the spaces that missing names leave at the start.
  return `${salutation ?? ''} ${firstName ?? ''} ${consultType.follow_up_chat_message.replace('{0} days', days)}`.trim();
}

export const addressOf = (facility: { streetLine1?: string | null; streetLine2?: string | null }) =>
  [facility.streetLine1, facility.streetLine2].filter(Boolean).join(', ');

// Timings

type Hours = NonNullable<NonNullable<DoctorRecord['consultHours']>[number]>;
/**
 * isSameDay marks the second and later rows of one day.
 */
export type TimingRow = { day: string; isSameDay: boolean; time: string };

const NONE = 'NO SLOTS AVAILABLE';
/**
 * Sets the order of the rows, and must match the spelling of actualDay, or a day would show no
 * hours.
 */
const weekdays = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'];

/** A time of day in Greenwich, as the clock here shows it today. */
const localTime = (time?: string | null) =>
  dateFormatterDDMM(`${new Date().toISOString().slice(0, 10)}T${time}Z`, 'hh:mm A');

/** When a doctor works in one way, through the whole week; empty when never. */
export function timingRows(doctor: DoctorRecord, mode: 'ONLINE' | 'PHYSICAL'): TimingRow[] {
  const hours = (doctor.consultHours ?? []).filter(
    (entry): entry is Hours => entry?.consultMode === mode || entry?.consultMode === 'BOTH',
  );
  // A doctor without hours in this mode gets no rows at all, rather than seven rows of NONE.
  if (!hours.length) return [];
  return weekdays.flatMap((day) => {
    const onDay = hours.filter(({ actualDay }) => actualDay === day);
    if (!onDay.length) return [{ day, isSameDay: false, time: NONE }];
    // Rows of one day follow the order of the record; they are not sorted by time.
    return onDay.map(({ startTime, endTime }, at) => ({
      day,
      isSameDay: at > 0,
      time: startTime ? `${localTime(startTime)}${ifKnown` - ${localTime(endTime)}`}` : NONE,
    }));
  });
}
