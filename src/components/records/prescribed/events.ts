/*
 * Reports orders made from a prescription to CleverTap and shapes the patient and the doctor into
 * event attributes. The senders spread what the caller passes first and the patient after it, so
 * the patient's value wins where keys collide. What `aboutDoctor` returns is meant to be merged
 * into such attributes by a caller.
 */
import { pickBy } from 'es-toolkit/object/pickBy';
import type { Maybe } from '@/common/maybe';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf, roundedAge, type Profile } from '@/helpers/analytics/people';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import type { Attributes } from '@/platform/analytics';

const aboutPatient = (patient: Maybe<Profile>) => ({
  'Patient Name': nameOf(patient),
  'Patient UHID': patient?.uhid,
  Relation: patient?.relation,
  'Patient Age': roundedAge(patient),
  'Patient Gender': patient?.gender,
  'Customer ID': patient?.id,
});

/** `findings` are all that a doctor has written, `about` names the prescription. */
export function medicinesOrdered(
  patient: Maybe<Profile>,
  findings: Attributes,
  about: Attributes,
  isComplete: boolean,
) {
  // Falsy fields of the profile are left out, so an empty one cannot overwrite a finding of the
  // same name.
  postCleverTapEvent(CleverTapEventName.CONSULT_ORDER_PHR_MEDS, {
    ...findings,
    ...pickBy(patient ?? {}, Boolean),
  });
  // This event carries the patient under readable labels, unlike the one before, which spreads the
  // profile's own keys.
  postCleverTapEvent(CleverTapEventName.ORDER_MEDICINES_FROM_PRESCRIPTION_DETAILS, {
    ...about,
    ...aboutPatient(patient),
    'Order Type': isComplete ? 'Cart' : 'Non-Cart',
  });
}

export const testsOrdered = (patient: Maybe<Profile>, about: Attributes) =>
  postCleverTapEvent(CleverTapEventName.ORDER_TESTS_FROM_PRESCRIPTION_DETAILS, {
    ...about,
    ...aboutPatient(patient),
  });

type Doctor = {
  displayName?: Maybe<string>;
  specialty?: Maybe<{ id?: Maybe<string>; name?: Maybe<string> }>;
  doctorType?: Maybe<string>;
  doctorHospital?: Maybe<
    readonly Maybe<{ facility?: Maybe<{ name?: Maybe<string>; city?: Maybe<string> }> }>[]
  >;
};

/**
 * Takes the first hospital alone. A missing name becomes an empty text, while the other missing
 * values stay undefined or null.
 */
export function aboutDoctor(doctor: Maybe<Doctor>) {
  const facility = doctor?.doctorHospital?.[0]?.facility;
  return {
    'Doctor Name': doctor?.displayName ?? '',
    'Speciality ID': doctor?.specialty?.id,
    'Speciality Name': doctor?.specialty?.name,
    'Doctor Category': doctor?.doctorType,
    'Hospital Name': facility?.name,
    'Hospital City': facility?.city,
  };
}
