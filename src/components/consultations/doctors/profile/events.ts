/*
 * Turns what the user does on the doctor profile into analytics events. The exported functions
 * take the reader, and usually the doctor, and build a flat set of properties from them, partly
 * through small shared helpers that are spread in. They go to CleverTap; the start of an
 * appointment is also posted to AppsFlyer and Firebase. Nothing is kept between calls. Property
 * names are plain strings that differ from event to event, so the shared helpers fit only where
 * the names agree.
 */
import { aboutConsultPatient } from '@/helpers/analytics/aboutPatient';
import type { CampaignParams } from '@/helpers/campaign';
import { AppsFlyerEventName, CleverTapEventName, FirebaseEventName } from '@/helpers/analytics/names';
import { nameOf, roundedAge } from '@/helpers/analytics/people';
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';
import { getTimeDiff } from '@/helpers/dates';
import { calculateOrvanaDoctorPricing } from '@/helpers/consultations/doctorPricing';
import { getUserType } from '@/helpers/profiles';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import type { Reader } from '@/components/shared/booking/useReader';
import { hospitalOf, type DoctorDetailsParams } from './model';

/**
 * For events that can fire before the doctor has loaded. Their fields are read with `?.` and come
 * out undefined, so the event is still posted.
 */
type MaybeDoctor = DoctorRecord | undefined;
/** The value as a number; undefined for zero and for anything that is no number. */
const amount = (value: unknown) => Number(value) || undefined;

const person = ({ patient }: Reader) => ({
  'Patient name': nameOf(patient),
  'Patient UHID': patient?.uhid,
  'Patient age': roundedAge(patient),
  'Patient gender': patient?.gender,
});

/**
 * Kept apart from `named` because some events want the ids without the names, or send the names
 * under other keys.
 */
const identifiers = (doctor: MaybeDoctor) => ({
  'Doctor ID': doctor?.id,
  'Speciality ID': doctor?.specialty?.id,
});

const named = (doctor: MaybeDoctor) => ({
  ...identifiers(doctor),
  'Doctor name': doctor?.displayName,
  'Speciality name': doctor?.specialty?.name,
});

/**
 * Describes a profile being shown. `Source` is settled in order: the attributes passed by the
 * opening screen win, then the past search flag, and a profile opened with neither counts as
 * 'Deeplink'. The deal page keys are added only when that flag is set, since spreading a false
 * value adds nothing.
 */
export function profileViewed(reader: Reader, doctor: DoctorRecord, params: DoctorDetailsParams) {
  const { cleverTapAppointmentAttributes: opener } = params;
  const prices = calculateOrvanaDoctorPricing(doctor);
  // The first hospital stands for the doctor. Without one, the city and the hospital name go out
  // as empty strings.
  const place = doctor.doctorHospital?.[0]?.facility;
  postCleverTapEvent(CleverTapEventName.CONSULT_DOCTOR_PROFILE_VIEWED, {
    ...person(reader),
    ...named(doctor),
    'Mobile number': reader.patient?.mobileNumber,
    Experience: String(doctor.experience ?? ''),
    'Media source': params.mediaSource,
    User_Type: getUserType(reader.family),
    Fee: Number(doctor.onlineConsultationFees),
    Source: opener ? opener.source : params.fromPastSearch ? 'Past search clicked' : 'Deeplink',
    'Doctor card clicked': 'No',
    Rank: 'NA',
    Languages: doctor.languages ?? '',
    Is_TopDoc: doctor.doctorsOfTheHourStatus ? 'Yes' : 'No',
    DOTH: doctor.doctorsOfTheHourStatus ? 'T' : 'F',
    'Doctor tab': 'NA',
    'Doctor category': doctor.doctorType,
    'Search screen': 'NA',
    'Appointment CTA': opener?.appointmentCTA ?? 'NA',
    'Customer ID': reader.patient?.id,
    'Available in mins': 'NA',
    Relation: reader.patient?.relation,
    'Orvana Membership added': String(reader.hasChosenPlan),
    'Orvana discount': prices.onlineConsultDiscountedPrice ?? 0,
    'Orvana Cashback': prices.cashbackAmount ?? 0,
    'Doctor city': place?.city ?? '',
    'Hospital name': place?.name ?? '',
    ...(params.movedFromDealPage && { 'Nav Src': 'Deal Page', 'Deal Id': params.dealId }),
  });
}

/**
 * Spells its keys differently from `named`, for example 'Specialty ID' against 'Speciality ID', so
 * the doctor's fields are written out here. Swapping in the helper would change the names under
 * which this event's data is stored.
 */
export function pastSearchClicked(reader: Reader, doctor: DoctorRecord) {
  const place = doctor.doctorHospital?.[0]?.facility;
  postCleverTapEvent(CleverTapEventName.CONSULT_PAST_SEARCHES_CLICKED, {
    ...person(reader),
    'Doctor ID': doctor.id,
    'Doctor name': doctor.displayName,
    'Specialty name': doctor.specialty?.name,
    'Specialty ID': doctor.specialty?.id,
    User_Type: getUserType(reader.family),
    fee: Number(doctor.onlineConsultationFees),
    'Hospital City': place?.city,
    'Doctor hospital': place?.name,
    Languages: doctor.languages,
    'Customer ID': reader.patient?.id ?? '',
    'Orvana Member': reader.isMember,
    'Orvana Plan type': reader.planType,
    'Mobile number': reader.patient?.mobileNumber ?? '',
  });
}

/**
 * Reports the choice between video and visit. A visit carries more about the reader than a video
 * consult does.
 */
export function consultModeSelected(
  reader: Reader,
  doctor: MaybeDoctor,
  isVideo: boolean,
  campaign: CampaignParams | null,
) {
  const { home } = reader;
  // Order matters in this object, as a later key replaces an earlier one of the same name: the
  // campaign comes last and wins. A null campaign adds nothing, and the homescreen keys appear
  // only for `home.isNew`.
  postCleverTapEvent(CleverTapEventName.CONSULT_MODE_SELECTED, {
    'Doctor Speciality': doctor?.specialty?.name,
    ...aboutConsultPatient(reader.patient),
    ...identifiers(doctor),
    ...(isVideo
      ? { 'Consultation Type': 'online' }
      : {
          'Speciality name': doctor?.specialty?.name,
          'Consultation type': 'physical',
          User_Type: getUserType(reader.family),
          'Orvana Member': reader.isMember,
          'Orvana Plan type': reader.planType || undefined,
          'Mobile number': reader.patient?.mobileNumber,
        }),
    ...(home.isNew && {
      Nav_Source: `${home.tab} homescreen`,
      'Package holder': home.hasPackages ? 'Yes' : 'No',
      'Consult mode selected': home.tab,
    }),
    ...campaign,
  });
}

type Booking = {
  /** The next free time for the chosen way to consult. */
  slot: string;
  secretary?: { name?: string | null; mobileNumber?: string | null } | null;
  /** The user did not press anything: the profile led on by itself. */
  isRedirect?: boolean;
};

/**
 * Called both when the user presses to book and when the profile leads on by itself. A press posts
 * three events, a redirect two.
 */
export function appointmentStarted(reader: Reader, doctor: MaybeDoctor, booking: Booking) {
  const { patient } = reader;
  const hospital = hospitalOf(doctor);
  const userType = getUserType(reader.family);
  // The CleverTap event stands for a click, so a redirect must skip it; the other two mark the
  // start of a booking either way. `amount` turns a fee of '500' into 500, and a fee of 0 or none
  // into undefined.
  if (!booking.isRedirect)
    postCleverTapEvent(CleverTapEventName.CONSULT_BOOK_APPOINTMENT_CONSULT_CLICKED, {
      ...person(reader),
      ...named(doctor),
      Source: 'doctor profile',
      Relation: patient?.relation,
      Experience: amount(doctor?.experience),
      'Customer ID': patient?.id,
      'Doctor hospital': hospital?.name,
      'Doctor city': hospital?.city,
      User_Type: userType,
      'Online consult fee': amount(doctor?.onlineConsultationFees),
      'Physical consult fee': amount(doctor?.physicalConsultationFees),
      'Available in mins': amount(getTimeDiff(booking.slot)),
      'Mobile number': patient?.mobileNumber ?? '',
      'Orvana Member': reader.isMember,
      'Orvana Plan type': reader.planType,
      'Screen Name': 'Doctor Detail',
    });
  postAppsFlyerEvent(AppsFlyerEventName.BOOK_APPOINTMENT, { 'customer id': patient?.id ?? '' });
  // Keys written below the patient spread replace any of the same name that it brings along, so
  // the mobile number and the ids are the ones given here.
  postFirebaseEvent(FirebaseEventName.BOOK_APPOINTMENT, {
    'Doctor Name': doctor?.displayName,
    'Doctor City': doctor?.city,
    'Type of Doctor': doctor?.doctorType,
    'Doctor Specialty': doctor?.specialty?.name,
    Source: 'Profile',
    ...aboutConsultPatient(reader.patient),
    'Mobile Number': patient?.mobileNumber,
    ...identifiers(doctor),
    'Hospital Name': hospital?.name ?? '',
    'Hospital City': hospital?.city ?? '',
    'Secretary Name': booking.secretary?.name,
    'Secretary Mobile Number': booking.secretary?.mobileNumber,
    'Doctor Mobile Number': doctor?.mobileNumber,
    User_Type: userType,
  });
}

/**
 * The keys double as the type of `which` below, so a misspelt action fails to compile, and a new
 * one needs just an entry here.
 */
const shareEvents = {
  icon: CleverTapEventName.CONSULT_SHARE_ICON_CLICKED,
  profile: CleverTapEventName.CONSULT_SHARE_PROFILE_CLICKED,
  goBack: CleverTapEventName.CONSULT_GO_BACK_CLICKED,
};

/**
 * The share events carry the same properties and differ by name alone.
 */
export const shareClicked = (which: keyof typeof shareEvents, reader: Reader, doctor: DoctorRecord) =>
  postCleverTapEvent(shareEvents[which], {
    ...person(reader),
    'Mobile number': reader.patient?.mobileNumber,
    ...named(doctor),
    Source: 'Doctor profile',
  });

/**
 * The number in the header can be pressed before the doctor has loaded. The doctor is therefore
 * optional, and the name and the hospital fall back to empty strings.
 */
export function helpNumberClicked({ patient }: Reader, doctor: MaybeDoctor) {
  const hospital = hospitalOf(doctor);
  postCleverTapEvent(CleverTapEventName.CLICKED_ON_VELORA_NUMBER, {
    'Screen type': 'Doctor Detail Page',
    'Patient Number': patient?.mobileNumber,
    'Doctor ID': doctor?.id,
    'Doctor Name': doctor?.displayName ?? '',
    'Doctor Type': doctor?.doctorType,
    'Doctor Hospital Id': hospital?.id ?? '',
    'Doctor Hospital Name': hospital?.name ?? '',
  });
}
