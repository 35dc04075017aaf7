/*
 * Reports to analytics what happens to one doctor in the list: the card or a consult button being
 * pressed, or the doctor of the hour being seen or pressed. The exported functions take the same
 * facts and doctor record and pass them to private helpers, which shape the attributes for each
 * receiver. A row number, counted from 1, marks a doctor in the list, and its absence marks the
 * doctor of the hour; this choice is made by truthiness, so 0 would count as absent. No state is
 * kept between calls.
 */
import { AppsFlyerEventName, CleverTapEventName, FirebaseEventName } from '@/helpers/analytics/names';
import { birthDate } from '@/helpers/analytics/people';
import {
  attempt,
  postAppsFlyerEvent,
  postCleverTapEvent,
  postFirebaseEvent,
} from '@/helpers/analytics/senders';
import { calendarRead, getTimeDiff } from '@/helpers/dates';
import { calculateOrvanaDoctorPricing } from '@/helpers/consultations/doctorPricing';
import { getUserType } from '@/helpers/profiles';
import { languagesOf } from '../card/model';
import { filtersAppliedText } from '../filter/model';
import { isSearch } from '@/helpers/consultations/searching';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { aboutPatient, post, type Facts } from './events';

/** The doctor's place in the list; the doctor of the hour has none. */
type RowId = number | undefined;

/**
 * Each step has to be a key of both the AppsFlyer and the Firebase names, since postStep looks it
 * up in both.
 */
type Steps = 'DOCTOR_CLICKED' | 'CONSULT_NOW_CLICKED' | 'BOOK_APPOINTMENT';

function postStep(facts: Facts, doctor: DoctorRecord, step: Steps) {
  const { patient, params, criteria } = facts;
  // A booking tells AppsFlyer the customer alone, because spreading false adds no keys. The
  // speciality of a pressed card comes from the route, that of "consult now" from the current
  // criteria.
  postAppsFlyerEvent(AppsFlyerEventName[step], {
    'customer id': patient?.id ?? '',
    ...(step !== 'BOOK_APPOINTMENT' && {
      'doctor id': doctor.id,
      'specialty id': step === 'DOCTOR_CLICKED' ? (params.specialityId ?? '') : criteria.speciality,
    }),
  });
  postFirebaseEvent(FirebaseEventName[step], {
    DoctorName: doctor.displayName,
    Source: 'List',
    DoctorID: doctor.id,
    SpecialityID: criteria.speciality,
    DoctorCategory: doctor.doctorType,
    Fee: Number(doctor.fee),
    DoctorSpeciality: doctor.specialistSingularTerm,
  });
}

/**
 * With rowId 3 the event says Rank 3, Is_TopDoc "No" and DOTH "F"; without one, Rank is left out
 * and the other two become "Yes" and "T". The fee falls back with ||, so an online fee of 0 next
 * to a fee of 500 is sent as 500.
 */
function postProfileViewed(facts: Facts, doctor: DoctorRecord, rowId: RowId) {
  const { patient, params, criteria, tab } = facts;
  const prices = calculateOrvanaDoctorPricing(doctor);
  postCleverTapEvent(CleverTapEventName.CONSULT_DOCTOR_PROFILE_VIEWED, {
    ...aboutPatient(facts),
    'Doctor ID': doctor.id,
    'Doctor name': doctor.displayName,
    'Speciality name': doctor.specialtydisplayName,
    Experience: String(doctor.experience ?? ''),
    'Speciality ID': params.specialityId ?? '',
    'Media source': 'NA',
    User_Type: getUserType(facts.family),
    Languages: languagesOf(doctor).join(','),
    Fee: Number(doctor.onlineConsultationFees || doctor.fee),
    Source: 'Doctor Card clicked',
    'Doctor card clicked': 'Yes',
    ...(rowId && { Rank: rowId }),
    Is_TopDoc: rowId ? 'No' : 'Yes',
    DOTH: rowId ? 'F' : 'T',
    'Doctor tab': tab === 'PARTNERS' ? 'Partner' : 'Velora Tab',
    'Search screen': isSearch(criteria.searchText) ? 'Doctor listing' : 'NA',
    'Doctor category': doctor.doctorType,
    'Appointment CTA': 'NA',
    'Customer ID': patient?.id,
    'Available in mins': String(doctor.earliestSlotInMinutes ?? ''),
    Relation: patient?.relation,
    'Orvana Membership added': String(facts.hasChosenPlan),
    'Orvana discount': prices.onlineConsultDiscountedPrice ?? 0,
    'Orvana Cashback': prices.cashbackEnabled ? prices.cashbackAmount : 0,
    'Doctor city': 'NA',
    'Hospital name': 'NA',
  });
}

/**
 * Without a slot the present moment is written in the same pattern, for example "05-03-2026 03:42
 * PM".
 */
const slotText = (time?: string | null) => calendarRead(time ?? new Date()).format('DD-MM-YYYY hh:mm A');

/**
 * Needs a patient and otherwise sends nothing. The attributes are built inside the callback, so an
 * error while building them arises within attempt, under the label given below.
 */
function postCardPressed({ patient, criteria }: Facts, doctor: DoctorRecord) {
  if (!patient) return;
  attempt(
    () =>
      post(CleverTapEventName.DOCTOR_CARD_CLICKED, {
        'Doctor ID': doctor.id,
        'Doctor Name': doctor.displayName,
        'Patient ID': patient.id,
        'Patient Name': `${patient.firstName ?? ''} ${patient.lastName ?? ''}`.trim(),
        'Doctor Fees': doctor.fee,
        'Doctor hospital': doctor.doctorfacility,
        'Doctor Type': doctor.doctorType,
        'Speciality name': doctor.specialtydisplayName,
        'Consult Type': doctor.consultMode,
        'Date Of Birth': birthDate(patient),
        Gender: doctor.gender,
        Launguage: languagesOf(doctor).join(','),
        Experience: doctor.experience,
        City: doctor.doctorfacilityCity,
        'Speciality ID': doctor.specialtyId,
        'Next Available Online Slot': slotText(doctor.doctorNextAvailSlots?.onlineSlot),
        'Next Available Physical Slot': slotText(doctor.doctorNextAvailSlots?.physicalSlot),
        'Filters Applied': filtersAppliedText(criteria.choices),
        'Sort Applied': criteria.sorting.value,
        'CTAs Available': doctor.consultMode,
      }),
    'DcotorSearchListing_postEventDoctorCardClicked',
  );
}

/**
 * Two events go out for any press; the third depends on the row. Row 1 adds the card event, no row
 * adds the one for the doctor of the hour.
 */
export function postDoctorPressed(facts: Facts, doctor: DoctorRecord, rowId: RowId) {
  postProfileViewed(facts, doctor, rowId);
  postStep(facts, doctor, 'DOCTOR_CLICKED');
  if (rowId) postCardPressed(facts, doctor);
  else postDoctorOfTheHour(facts, doctor, 'CONSULT_DOH_Clicked');
}

/**
 * "consult-now" ends after the AppsFlyer and Firebase step. "book-appointment" first sends its own
 * CleverTap event and then the same kind of step.
 */
export function postConsultPressed(
  facts: Facts,
  doctor: DoctorRecord,
  kind: 'consult-now' | 'book-appointment',
  rowId: RowId,
) {
  if (kind === 'consult-now') return postStep(facts, doctor, 'CONSULT_NOW_CLICKED');
  const { patient } = facts;
  // Only the first hospital counts; with no list or an empty one, name and city stay undefined.
  const hospital = doctor.doctorHospital?.[0]?.facility;
  postCleverTapEvent(CleverTapEventName.CONSULT_BOOK_APPOINTMENT_CONSULT_CLICKED, {
    'Patient name': patient?.firstName,
    'Doctor ID': doctor.id,
    'Speciality ID': doctor.specialty?.id,
    'Speciality name': doctor.specialty?.name,
    Experience: Number(doctor.experience),
    'Doctor hospital': hospital?.name,
    'Doctor city': hospital?.city,
    'Available in mins': doctor.slot ? getTimeDiff(doctor.slot) : '',
    Source: 'Doctor card doctor listing screen',
    'Patient UHID': patient?.uhid,
    Relation: patient?.relation,
    'Patient age': aboutPatient(facts)['Patient age'],
    'Patient gender': patient?.gender,
    'Customer ID': patient?.id,
    User_Type: getUserType(facts.family),
    ...(rowId && { rank: rowId }),
    'Online consult fee': Number(doctor.onlineConsultationFees || doctor.fee),
    'Physical consult fee': Number(doctor.physicalConsultationFees || doctor.fee),
    'Mobile number': patient?.mobileNumber ?? '',
    'Orvana Member': facts.isMember,
    'Orvana Plan type': facts.planType,
    'Screen Name': 'Doctor Search Listing',
  });
  // Runs last, so an error thrown while the event above is built would keep this step from being
  // sent.
  postStep(facts, doctor, 'BOOK_APPOINTMENT');
}

/**
 * The zone defaults to the state of the user's place; a caller can pass another, and passing
 * undefined brings the default back. Missing values leave as empty texts, because this goes
 * through post.
 */
export const postDoctorOfTheHour = (
  facts: Facts,
  doctor: DoctorRecord,
  event: 'CONSULT_DOH_Viewed' | 'CONSULT_DOH_Clicked',
  zone = facts.place?.state,
) =>
  post(CleverTapEventName[event], {
    'Doctor ID': doctor.id,
    'Doctor name': doctor.displayName,
    'Doctor category': doctor.doctorType,
    'Speciality ID': facts.params.specialityId,
    'Speciality name': facts.params.specialityName,
    Zone: zone,
    ...aboutPatient(facts),
  });
