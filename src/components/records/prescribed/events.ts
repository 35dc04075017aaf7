import { CleverTapEventName } from '@/helpers/analytics/names';
import { nameOf, roundedAge, type Maybe, type Profile } from '@/helpers/analytics/people';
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

/** `about` names the prescription; what a doctor has found stays with the patient. */
export function medicinesOrdered(patient: Maybe<Profile>, about: Attributes, isComplete: boolean) {
  const attributes = { ...about, ...aboutPatient(patient) };
  postCleverTapEvent(CleverTapEventName.CONSULT_ORDER_PHR_MEDS, attributes);
  postCleverTapEvent(CleverTapEventName.ORDER_MEDICINES_FROM_PRESCRIPTION_DETAILS, {
    ...attributes,
    'Order Type': isComplete ? 'Cart' : 'Non-Cart',
  });
}

export const testsOrdered = (patient: Maybe<Profile>, about: Attributes) =>
  postCleverTapEvent(CleverTapEventName.ORDER_TESTS_FROM_PRESCRIPTION_DETAILS, {
    ...about,
    ...aboutPatient(patient),
  });
