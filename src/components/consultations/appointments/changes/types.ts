import type { Maybe } from '@/common/maybe';
import type { SlotDoctor } from '@/components/shared/booking/types';

/** An appointment as lists, details and the consult room know one. */
export type ChangeableAppointment = {
  id: string;
  displayId?: Maybe<string | number>;
  doctorId?: Maybe<string>;
  patientId: string;
  hospitalId?: Maybe<string>;
  appointmentDateTime: string;
  /** `ONLINE` or a visit. */
  appointmentType?: Maybe<string>;
  appointmentState?: Maybe<string>;
  status?: Maybe<string>;
  doctorInfo?: Maybe<SlotDoctor>;
  /** What the patient pays. */
  discountedAmount?: Maybe<number>;
};

/** The facts about a screen that `useReschedule` and `useCancel` need. */
export type ChangeHost = {
  appointment: ChangeableAppointment;
  /** The route, which records of failures begin with. */
  route: string;
  /** The word for the screen in events. */
  screen: string;
  /** Minutes after the start from which the doctor counts as late, and the move as the doctor's. */
  lateAfter: number;
  /** The time that is offered is the next one from the day of the appointment on; from today on without it. */
  offersFromItsDay?: boolean;
  /** The time of the appointment, where the screen writes it in a way of its own. */
  timeText?: string;
  /** Greets the user by the first name; by the full one without it. */
  usesFirstName?: boolean;
  /** Cancels without asking why. */
  asksNoReason?: boolean;
  /** The list of appointments opens once the user has read that this one is cancelled; at once without it. */
  waitsForReader?: boolean;
  /**
   * Once the appointment is cancelled, only home stays below the list of appointments; once the patient has taken the
   * offered time, home alone is left.
   */
  clearsStack?: boolean;
  /** How dark the page gets behind the question for a reason. */
  darkness?: number;
  secretary?: Maybe<{ name?: Maybe<string>; mobileNumber?: Maybe<string> }>;
};
