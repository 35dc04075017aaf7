/*
 * Turns the answer of the appointments query into what the consult cards need. consultsIn gives a
 * plain list, empty when the answer holds none, and textsOf makes the lines of one card from an
 * entry of that list.
 */
import type { GET_PATIENT_ALL_APPOINTMENTS_FOR_HELP } from '@/graphql/documents/help/appointments';
import type { ResultOf } from '@/graphql/graphql';
import { dateFormatterDDMM } from '@/helpers/dates';
import { plainRupees } from '@/helpers/money';

type Answer = ResultOf<typeof GET_PATIENT_ALL_APPOINTMENTS_FOR_HELP>;
type List = NonNullable<NonNullable<Answer['getPatientAllAppointments']>['appointments']>;
export type Consult = NonNullable<List[number]>;

export const consultsIn = (data: Answer): Consult[] =>
  (data.getPatientAllAppointments?.appointments ?? []).filter((one) => one !== null);

/**
 * Drops falsy parts before joining, so no separator is left hanging: a specialty "Cardiology" with
 * 12 years gives "Cardiology | 12YRS", and without the years just "Cardiology".
 */
const joined = (parts: unknown[], between: string) => parts.filter(Boolean).join(between);

/** What a card tells of an appointment; lines without anything to tell are left out. */
export function textsOf({ appointmentDateTime, appointmentType, doctorInfo, actualAmount }: Consult) {
  // The empty object stands in for a missing doctor, so the lines below need no check of their
  // own.
  const { specialty, experience, doctorHospital } = doctorInfo ?? {};
  const facility = doctorHospital?.[0]?.facility;
  return {
    date: appointmentDateTime ? dateFormatterDDMM(appointmentDateTime, 'DD MMM YYYY, hh:mm A') : '',
    speciality: joined([specialty?.name, experience && `${experience}YRS`], ' | '),
    place: joined(
      [joined([facility?.name, facility?.city], ', '), actualAmount != null && plainRupees(actualAmount)],
      '  | ',
    ),
    kind: appointmentType === 'ONLINE' ? 'Online' : 'In-Person',
  };
}
