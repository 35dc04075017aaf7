/*
 * Builds the analytics events of the patient choice in a checkout and posts them to CleverTap. The
 * caller gathers an AtCheckout on each render and passes it in; the shared helpers turn it into
 * the common attributes, and each event adds its own. The payload is put together inside the
 * callback given to attempt, so an error while reading the params arises there and not in the
 * caller.
 */
import dayjs from 'dayjs';
import { birthDate, nameOf, type Profile } from '@/helpers/analytics/people';
import { attempt, postCleverTapEvent } from '@/helpers/analytics/senders';
import type { RouteName } from '@/common/routes';
import type { Patient } from '@/providers/appCommonValues';
import type { CheckoutParams } from '@/components/shared/booking/types';

/** The facts about a checkout that its events need. */
export type AtCheckout = {
  /**
   * Starts the label given to attempt, so the same event can be told apart by screen.
   */
  route: RouteName;
  params: CheckoutParams;
  /**
   * The patient of the application when the event is made, who need not be the one being chosen.
   * The events about a profile therefore take it separately.
   */
  patient: Patient | undefined;
  family: readonly Patient[];
};

/**
 * Lists become one text joined by commas: prices of 500 and 700 give "500,700". A null entry
 * leaves its place empty, as in "500,", so positions are kept. A missing list gives an empty text.
 */
export const doctorAttributes = ({ doctor }: CheckoutParams) => ({
  'Doctor ID': doctor.id,
  'Doctor Name': doctor.fullName ?? '',
  'Doctor Fees': doctor.doctorPricing?.map((price) => price?.mrp).join(',') ?? '',
  'Doctor hospital': doctor.doctorHospital?.map((one) => one?.facility?.name).join(',') ?? '',
  'Doctor Type': doctor.doctorType ?? '',
  'Speciality name': doctor.specialty?.name ?? '',
});

/**
 * Whatever is not exactly 'ONLINE' counts as 'In Person'.
 */
export const consultType = ({ appointmentInput }: CheckoutParams) =>
  appointmentInput.appointmentType === 'ONLINE' ? 'Online' : 'In Person';

/**
 * Nothing is sent while no patient is known, and it is not made up for later: useCheckoutPatient
 * calls this once, when the screen opens. An empty family is sent as an empty text instead of 0.
 */
export function landed({ route, params, patient, family }: AtCheckout) {
  if (!patient) return;
  attempt(
    () =>
      postCleverTapEvent('Consult Profile Selection: User landed on Profile Selection Screen', {
        'Last Screen': params.previousScreen,
        'Last Event name': params.previousEvent,
        'Mobile Number': patient.mobileNumber,
        'Patient ID': patient.id,
        'Patient Name': nameOf(patient),
        ...doctorAttributes(params),
        'Selected slot': dayjs(params.appointmentInput.appointmentDateTime).format('DD-MM-YYYY hh:mm A'),
        'Consult Type Selected': consultType(params),
        'Default User Selected': 'NA',
        'Default Patient ID Selected': 'NA',
        'Default UHID Selected': 'NA',
        'Number of Profiles': family.length || '',
      }),
    `${route}_postEventOnLandingToProfileScreen`,
  );
}

export function addMemberPressed({ route, params, patient }: AtCheckout) {
  if (!patient) return;
  attempt(
    () =>
      postCleverTapEvent('Consult Profile Selection: Clicked on Add new Member', {
        'Mobile Number': patient.mobileNumber,
        ...doctorAttributes(params),
        'Consult Type Selected': consultType(params),
      }),
    `${route}_postOnAddNewMemberPressed`,
  );
}

/**
 * What the events about one profile share. The name and birth date come from the profile, not from
 * at.patient.
 */
const aboutProfile = ({ params, family }: AtCheckout, profile: Profile) => ({
  ...doctorAttributes(params),
  'Consult Type': consultType(params),
  'Number of Profiles': family.length || '',
  Relation: profile.relation,
  'Patient Name': nameOf(profile),
  'Date Of Birth': birthDate(profile),
});

/**
 * Called right after the switch of patient, while at still holds the patient from before it. This
 * is why the ids are read from profile.
 */
export const patientSelected = (at: AtCheckout, profile: Profile) =>
  attempt(
    () =>
      postCleverTapEvent('Consult Profile Selection: Selected Patient Profile', {
        ...aboutProfile(at, profile),
        // Analytics know both names with the blank at their end.
        'Selected Patient ID ': profile.id,
        'Selected UHID ': profile.uhid,
        Gender: profile.gender,
      }),
    `${at.route}_postOnSelectPatientProfile`,
  );

export const memberAdded = (at: AtCheckout, profile: Profile) =>
  attempt(
    () =>
      postCleverTapEvent('Consult Profile Selection: New Member Added', {
        ...aboutProfile(at, profile),
        'Patient ID Created': profile.id,
        'UHID Created': profile.uhid,
      }),
    `${at.route}_postOnNewMemberAdded`,
  );
