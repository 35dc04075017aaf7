import type { Maybe } from '@/common/maybe';
import type {
  GET_APPOINTMENT_DATA,
  GET_PATIENT_ALL_APPOINTMENTS,
} from '@/graphql/documents/consultations/appointments';
import type { ResultOf } from '@/graphql/graphql';
import type { Loose } from '@/helpers/consultations/doctorRecord';
import { followUpChatDaysCaseSheet } from '@/helpers/consultations/appointments';

type ItemOf<List> = NonNullable<List> extends readonly (infer Item)[] ? NonNullable<Item> : never;
type Listed = ItemOf<
  NonNullable<ResultOf<typeof GET_PATIENT_ALL_APPOINTMENTS>['getPatientAllAppointments']>['appointments']
>;
type Fetched = ItemOf<
  NonNullable<ResultOf<typeof GET_APPOINTMENT_DATA>['getAppointmentData']>['appointmentsHistory']
>;

/** An appointment as its list tells it. Those that push messages and links bring lack many of the members. */
export type AppointmentRecord = Loose<
  Omit<Listed, 'id' | 'patientId' | 'appointmentDateTime' | 'doctorInfo'> & Pick<Fetched, 'patientInfo'>
> & {
  id: string;
  patientId: string;
  appointmentDateTime: string;
  doctorInfo?: Maybe<Loose<Omit<NonNullable<Listed['doctorInfo']>, 'id'>> & { id: string }>;
};

type CaseSheets = NonNullable<Parameters<typeof followUpChatDaysCaseSheet>[0]>;

/** The number of days for which the doctor answers after the consultation; undefined without a prescription. */
export function followUpDaysIn(caseSheets?: Maybe<CaseSheets>) {
  const days = followUpChatDaysCaseSheet(caseSheets)?.[0]?.followUpAfterInDays;
  return days == null || String(days) === '' ? undefined : Number(days);
}
