import type { Maybe } from '@/common/maybe';
import { MOST_MOVES } from '@/config/tables/appointmentLimits';
import { yearsText } from '@/helpers/consultations/doctorRecord';
import { countOf } from '@/helpers/text';
import type { Patient } from '@/providers/appCommonValues';
import type { AppointmentRecord } from '../record';

/** The parameters of the list. */
export type ListParams = {
  /** "deeplink" for a link from outside the application. */
  movedFrom?: string;
  isBack?: boolean;
  /** Shows the user's packages first. */
  showPackages?: boolean;
  /** The appointment that was just moved, and its doctor. */
  Data?: Maybe<{ appointmentDateTime?: Maybe<string>; rescheduleCount?: Maybe<number> }>;
  DoctorName?: Maybe<string>;
  /** The doctor who takes over an appointment. */
  TransferData?: Maybe<{
    doctorName?: Maybe<string>;
    specilty?: Maybe<string>;
    experience?: Maybe<string | number>;
  }>;
  TranferDateTime?: Maybe<string>;
  /** The doctor of a follow-up that was just booked. */
  FollowupData?: Maybe<{
    firstName?: Maybe<string>;
    specialty?: Maybe<{ name?: Maybe<string> }>;
    experience?: Maybe<string | number>;
  }>;
  FollowupDateTime?: Maybe<string>;
  /** An appointment that is opened as soon as it is loaded. */
  redirectToApmntDetail?: boolean;
  redirectToChatRoom?: boolean;
  redirectedAptmntId?: string;
  redirectAppointmentType?: string;
};

/** The patient whose appointments are listed, or "ALL" for the family. */
export type Selection = 'ALL' | Patient;

/** The patient's id for the back end, which takes an empty one for the whole family. */
export const idOf = (selection: Selection) => (selection === 'ALL' ? '' : selection.id);

export type ListState =
  | { kind: 'waiting' | 'empty' }
  | {
      kind: 'rows';
      rows: AppointmentRecord[];
      /** What stands below the rows. */
      end?: 'more' | 'loadingMore';
    };

export function movesLeftText(rescheduleCount: Maybe<number>) {
  const left = MOST_MOVES - (rescheduleCount ?? 0);
  if (left <= 0) return 'You have reached the maximum number of reschedules for this appointment.';
  return `You have ${countOf(left, 'free reschedule')} left.`;
}

/** "DERMATOLOGY 12 YRS"; one of the two may be missing. */
export const specialityLine = (speciality: Maybe<string>, experience: Maybe<string | number>) =>
  [speciality, yearsText(experience)].filter(Boolean).join(' ');
