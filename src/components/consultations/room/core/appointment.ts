/*
 * Derives the types of a room's appointment from the result of the GraphQL query, so that a change
 * to the queried fields shows up at compile time.
 */
import type { Maybe } from '@/common/maybe';
import type { GET_APPOINTMENT_DATA } from '@/graphql/documents/consultations/appointments';
import type { ResultOf } from '@/graphql/graphql';

/**
 * Each NonNullable strips one level that may be null: the answer, its list of appointments, and
 * the single element.
 */
type Fetched = NonNullable<
  NonNullable<
    NonNullable<ResultOf<typeof GET_APPOINTMENT_DATA>['getAppointmentData']>['appointmentsHistory']
  >[number]
>;

export type CaseSheets = NonNullable<Fetched['caseSheet']>;
export type PatientInfo = Partial<NonNullable<Fetched['patientInfo']>>;

/** The appointment of a room. Lists, messages and links open rooms, and not all of them bring every member. */
export type RoomAppointment = {
  id: string;
  patientId: string;
  displayId?: Maybe<string | number>;
  doctorId?: Maybe<string>;
  hospitalId?: Maybe<string>;
  appointmentDateTime: string;
  appointmentType?: Maybe<string>;
  appointmentState?: Maybe<string>;
  status?: Maybe<string>;
  patientName?: Maybe<string>;
  patientInfo?: Maybe<PatientInfo>;
  caseSheet?: Maybe<CaseSheets>;
  isAutomatedQuestionsComplete?: Maybe<boolean>;
  isConsultStarted?: Maybe<boolean>;
  isSeniorConsultStarted?: Maybe<boolean>;
  hideHealthRecordNudge?: Maybe<boolean>;
  /**
   * Only the doctor's id is certain. The other queried members are optional, and the two added
   * below do not come from the query's type.
   */
  doctorInfo: Pick<NonNullable<Fetched['doctorInfo']>, 'id'> &
    Partial<NonNullable<Fetched['doctorInfo']>> & {
      mobileNumber?: Maybe<string>;
      allowBookingRequest?: Maybe<boolean>;
    };
};
