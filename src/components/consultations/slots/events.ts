/*
 * Builds and posts the CleverTap events of slot selection: the screen shown, a day, time or mode
 * changed, and the profile viewed. Small builders make the shared attributes, and the exported
 * functions spread them into one flat payload, so a key changed in a builder changes in several
 * events at once. Nothing is kept between calls, and what the user chose has to be passed in. The
 * profile event builds its own payload, with keys that differ in spelling from the shared ones.
 */
import type { Reader } from '@/components/shared/booking/useReader';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { calculateOrvanaDoctorPricing } from '@/helpers/consultations/doctorPricing';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { dateFormatterDDMM, getAge } from '@/helpers/dates';
import { getUserType } from '@/helpers/profiles';
import type { SlotSelectionParams } from './model';

/**
 * A missing list gives an empty string, and a missing entry keeps its place between the commas:
 * [500, null, 700] becomes "500,,700".
 */
const joined = (values?: readonly unknown[] | null) => (values ?? []).join(',');

/**
 * A doctor with ['BOTH'] has neither of the two words tested here and so falls through to 'Both',
 * as does one without any modes.
 */
function consultType({ availableModes }: DoctorRecord) {
  if (availableModes?.includes('ONLINE')) return 'Online';
  return availableModes?.includes('PHYSICAL') ? 'In Person' : 'Both';
}

const about = ({ patient }: Reader, doctor: DoctorRecord) => ({
  'Mobile Number': patient?.mobileNumber,
  'Patient ID': patient?.id,
  'Patient Name': nameOf(patient),
  'Doctor ID': doctor.id,
  'Doctor Name': doctor.fullName ?? '',
  'Doctor Fees': joined(doctor.doctorPricing?.map((price) => price?.mrp)),
  'Doctor hospital': joined(doctor.doctorHospital?.map((place) => place?.facility?.name)),
  'Doctor Type': doctor.doctorType ?? '',
  'Speciality name': doctor.specialty?.name ?? '',
});

/**
 * The consult type here is what the doctor offers. An event about the type that the user picked
 * uses `about` alone and adds its own key.
 */
const aboutOffer = (reader: Reader, doctor: DoctorRecord) => ({
  ...about(reader, doctor),
  'Consult Type': consultType(doctor),
});

/** The next free time and the time that the screen has chosen by itself. */
export type Offered = { next: string; defaultTime: string };

/**
 * An empty `next` is passed on as it is and never reaches the date formatter.
 */
const offer = ({ next, defaultTime }: Offered) => ({
  'Default Date': next && dateFormatterDDMM(next, 'DD-MM-YYYY'),
  'Default time': defaultTime,
});

export const slotsShown = (
  reader: Reader,
  doctor: DoctorRecord,
  offered: Offered,
  { previousScreen, previousEvent }: SlotSelectionParams,
) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_SLOT_SELECTION_USER_LANDED_ON_SLOT_SELECTION_SCREEN, {
    'Last Screen': previousScreen,
    'Last Event name': previousEvent,
    ...aboutOffer(reader, doctor),
    ...offer(offered),
  });

/**
 * The day arrives as finished text, such as "Tomorrow, 15 Jun" from dayTitle, and is sent
 * unchanged.
 */
export const dayChanged = (reader: Reader, doctor: DoctorRecord, day: string) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_SLOT_SELECTION_SLOT_DATE_CHANGED, {
    ...aboutOffer(reader, doctor),
    'Slot Date Selected': day,
  });

/**
 * Unlike the day, the slot arrives as a raw time and is formatted here.
 */
export const timeSelected = (reader: Reader, doctor: DoctorRecord, day: string, slot: string) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_SLOT_SELECTION_SLOT_TIME_SELECTED, {
    ...aboutOffer(reader, doctor),
    'Slot Date Selected': day,
    'Slot Time Selected': dateFormatterDDMM(slot, 'HH:mm A'),
  });

/**
 * The mode comes from the caller, since the record of a doctor who offers both cannot tell which
 * one was picked.
 */
export const modeChanged = (reader: Reader, doctor: DoctorRecord, isOnline: boolean, offered: Offered) =>
  postCleverTapEvent(CleverTapEventName.CONSULT_SLOT_SELECTION_CONSULT_TYPE_CHANGED, {
    ...about(reader, doctor),
    'Consult Type Selected': isOnline ? 'Online' : 'In Person',
    ...offer(offered),
  });

export function profileViewed({ patient, family, hasChosenPlan }: Reader, doctor: DoctorRecord) {
  const prices = calculateOrvanaDoctorPricing(doctor);
  // Only the first hospital counts here, for the city and the name, whereas `about` joins the
  // names of all of them.
  const place = doctor.doctorHospital?.[0]?.facility;
  postCleverTapEvent(CleverTapEventName.CONSULT_DOCTOR_PROFILE_VIEWED, {
    'Patient name': nameOf(patient),
    'Patient UHID': patient?.uhid,
    'Patient gender': patient?.gender,
    'Mobile number': patient?.mobileNumber,
    'Customer ID': patient?.id,
    Relation: patient?.relation,
    'Patient age': getAge(patient?.dateOfBirth),
    'Doctor ID': doctor.id,
    'Doctor name': doctor.displayName,
    'Speciality name': doctor.specialty?.name,
    'Speciality ID': doctor.specialty?.id,
    Languages: doctor.languages ?? '',
    'Doctor category': doctor.doctorType,
    Experience: String(doctor.experience ?? ''),
    User_Type: getUserType(family),
    Fee: Number(doctor.onlineConsultationFees),
    // Only a list ranks its doctors.
    Rank: undefined,
    'Media source': 'NA',
    'Doctor tab': 'NA',
    'Appointment CTA': 'NA',
    'Search screen': 'NA',
    'Available in mins': 'NA',
    Is_TopDoc: doctor.doctorsOfTheHourStatus ? 'Yes' : 'No',
    DOTH: doctor.doctorsOfTheHourStatus ? 'T' : 'F',
    'Orvana Membership added': String(hasChosenPlan),
    'Orvana discount': prices.onlineConsultDiscountedPrice ?? 0,
    'Orvana Cashback': prices.cashbackAmount ?? 0,
    'Doctor city': place?.city ?? '',
    'Hospital name': place?.name ?? '',
    'Nav Src': 'slot screen',
  });
}
