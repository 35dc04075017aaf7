import type { Maybe } from '@/common/maybe';
import { PATIENT_GONE } from '@/common/patientGone';
import { common } from '@/config/strings/common';
import { notSent, unsure } from '@/config/strings/lostAnswers';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import type { Profile } from '@/helpers/analytics/people';
import { isNotSaved, isUnsure, SaveError } from '@/helpers/settle';

/** Our own word for a booking whose payment order the back end does not make or complete. */
const ORDER_REFUSED = 'ORDER_REFUSED';

const SLOT_GONE = 'Slot you are trying to book is no longer available. Please try a different slot.';

const TAKEN = 'APPOINTMENT_EXIST_ERROR';

const texts: Record<string, string | undefined> = {
  [TAKEN]: 'Oops ! The selected slot is unavailable. Please choose a different one',
  BOOKING_LIMIT_EXCEEDED:
    'Sorry! You have cancelled 3 appointments with this doctor in past 7 days, please try later or choose another doctor.',
  OUT_OF_CONSULT_HOURS: SLOT_GONE,
  DOCTOR_SLOT_BLOCKED: SLOT_GONE,
  APPOINTMENT_BOOK_DATE_ERROR: SLOT_GONE,
  [common.hestora_book_appointment_error]: common.bookingFailedMM,
  'Internal Error': common.bookingFailedMM,
  [ORDER_REFUSED]: common.tryAgainLater,
  [PATIENT_GONE]: common.patientGone,
};

/** Worded like every other refusal of the back end, which gives none for a payment. */
export const orderRefused = () => new SaveError('refused', `GraphQL error: ${ORDER_REFUSED}`, ORDER_REFUSED);

/** The word with which the back end refuses a booking; empty when it gives none. */
export const bookingErrorCode = (error: unknown) =>
  ((error as Maybe<Error>)?.message ?? '').split(':')[1]?.trim() ?? '';

/** The back end has answered, but made or completed no payment order. */
export const isOrderRefused = (error: unknown) => bookingErrorCode(error) === ORDER_REFUSED;

/** Somebody has the time, who may be the patient: the answer to an earlier booking can have been lost. */
export const isTimeTaken = (error: unknown) => bookingErrorCode(error) === TAKEN;

/** The booking system of the hospital failed, not ours. */
export const isHospitalError = (code: string) => texts[code] === common.bookingFailedMM;

/** Tells the user why a booking failed. */
export function bookingErrorText(error: unknown) {
  if (isUnsure(error)) return unsure.appointmentBooked;
  if (isNotSaved(error)) return notSent.appointmentBooked;
  const code = bookingErrorCode(error);
  return texts[code] ?? `${common.somethingWentWrong}${code && ` Error Code: ${code}.`}`;
}

/** Only for a failure of the hospital's system. */
export function reportHospitalError(screen: string, patient: Maybe<Profile>, doctorId: Maybe<string>) {
  postCleverTapEvent('Patient_API_Error', {
    'Error Name': 'Hestora booking failed',
    'Patient Name': patient?.firstName ?? '',
    'Patient ID': patient?.id ?? '',
    'Patient Number': patient?.mobileNumber ?? '',
    'Doctor ID': doctorId ?? '',
    'Screen Name': screen,
    'API Name': 'bookAppointment',
  });
}
