/*
 * Sends the analytics events of a doctor card: a tap on a consult button, a tap on the card of a
 * payroll doctor, and the steps of the membership offer. Each function flattens the doctor and the
 * patient into named properties and posts them in one call. A missing patient is allowed
 * throughout and leaves the patient's properties undefined.
 */
import type { Patient } from '@/providers/appCommonValues';
import { consultModeTab } from '@/config/strings/consultations';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf, roundedAge } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { calendarRead, getTimeDiff } from '@/helpers/dates';
import { plainFee } from '../price';
import type { DoctorRecord, Mode } from '@/helpers/consultations/doctorRecord';
import { languagesOf } from './model';
import { isTime } from './useAvailability';

type MaybePatient = Patient | null | undefined;

/**
 * Leaves out the patient's name, because the events that spread this fill 'Patient Name'
 * differently: one with the first name, the other with nameOf.
 */
const about = (patient: MaybePatient) => ({
  'Patient UHID': patient?.uhid,
  Relation: patient?.relation,
  'Patient Age': roundedAge(patient),
  'Patient Gender': patient?.gender,
  'Customer ID': patient?.id,
});

/**
 * The check comes first so that a missing or unreadable time is sent as an empty string and never
 * reaches the formatter.
 */
const moment = (time?: string | null) =>
  isTime(time) ? calendarRead(time).format('DD-MM-YYYY hh:mm A') : '';

/**
 * Where the card stood in its list and how that list was narrowed and sorted. All of it is
 * optional, for cards shown without such a list.
 */
export type ListPlace = { rowId?: number; filtersApplied?: string; sortValue?: string };

/**
 * Rank is sent only for a rowId that is set and not 0, since spreading undefined or 0 adds no
 * property. The minutes until the slot are likewise left undefined when doctor.slot is not a time.
 */
export function reportConsultTap(doctor: DoctorRecord, patient: MaybePatient, mode: Mode, place: ListPlace) {
  // Only the first hospital of the doctor is reported; without one both hospital properties are
  // undefined.
  const hospital = doctor.doctorHospital?.[0]?.facility;
  postCleverTapEvent(CleverTapEventName.DOCTOR_CARD_CONSULT_CLICK, {
    'Patient Name': patient?.firstName,
    'Doctor ID': doctor.id,
    'Speciality ID': doctor.specialtyId,
    'Doctor Speciality': doctor.specialty?.name,
    'Doctor Experience': Number(doctor.experience),
    'Hospital Name': hospital?.name,
    'Hospital City': hospital?.city,
    'Availability Minutes': isTime(doctor.slot) ? getTimeDiff(doctor.slot) : undefined,
    Source: 'List',
    ...about(patient),
    'CTAs Available': doctor.consultMode || '',
    'Filters Applied': place.filtersApplied || '',
    'Sort Applied': place.sortValue || '',
    'Speciality name': doctor.specialtydisplayName || '',
    Launguage: languagesOf(doctor).join(','),
    'Next Available Online Slot': moment(doctor.doctorNextAvailSlots?.onlineSlot),
    'Next Available Physical Slot': moment(doctor.doctorNextAvailSlots?.physicalSlot),
    City: doctor.doctorfacilityCity || '',
    'Mode of consult': mode === 'ONLINE' ? consultModeTab.VIDEO_CONSULT : consultModeTab.HOSPITAL_VISIT,
    ...(place.rowId && { Rank: place.rowId }),
  });
}

/**
 * The mode decides which fee plainFee gives, and the fee is turned into a number here. The
 * languages go out as a list, while the consult event joins them with commas.
 */
export const reportPayrollTap = (doctor: DoctorRecord, mode?: Mode | null) =>
  postCleverTapEvent(CleverTapEventName.PELLARIS_CARD_CLICK, {
    Fee: Number(plainFee(doctor, mode)),
    'Doctor Speciality': doctor.specialty?.name,
    'Doctor Name': doctor.displayName,
    Source: 'List',
    'Language known': languagesOf(doctor),
  });

/**
 * The argument is a key of CleverTapEventName, not the event name itself, so both keys must exist
 * there.
 */
export const reportMembership = (event: 'VC_NON_ORVANA' | 'VC_NON_ORVANA_ADD', patient: MaybePatient) =>
  postCleverTapEvent(CleverTapEventName[event], { 'Patient Name': nameOf(patient), ...about(patient) });
