import { common } from '@/config/strings/common';
import { notSent, unsure } from '@/config/strings/lostAnswers';
import type { SaveError } from '@/helpers/settle';
import { ifKnown } from '@/helpers/text';
import { isVisit } from './model';
import type { ChangeableAppointment } from './types';

export type Notice = { title: string; text: string };

export const slotTaken: Notice = {
  title: 'Hi:)',
  text: 'Opps ! The selected slot is unavailable. Please choose a different one',
};

/** The family may have cancelled it on another phone. */
const notMovable: Notice = {
  title: common.uhOh,
  text: 'This appointment was cancelled, or is too close to be moved. Please check how it stands.',
};

export const isPast: Notice = {
  title: 'Hi:)',
  text: 'Appointment cannot be rescheduled once it is past the scheduled time',
};

export const checkFailed: Notice = {
  title: common.uhOh,
  text: 'We could not check whether this appointment can be rescheduled. Please try again.',
};

export type CancelQuestion = {
  /** Without a title the patient is greeted. */
  title?: string;
  text: string;
  /** A tap beside the question does not close it. */
  wantsAnswer?: boolean;
};

/** The question whether to cancel. `ending` follows the number of the appointment. */
export const cancelQuestion = (appointment: ChangeableAppointment, ending = '.'): CancelQuestion => ({
  title: common.cancelAppointmentTitleHeading,
  text: `${common.cancelAppointmentBody} ${isVisit(appointment) ? 'Physical' : 'Online'} Appointment${ifKnown` ${appointment.displayId}`}${ending}`,
});

/** Why an appointment keeps its time. */
export function whyNotMoved({ outcome, code }: SaveError): Notice {
  if (code === 'INVALID_APPOINTMENT_ID') return notMovable;
  if (outcome === 'refused') return slotTaken;
  return {
    title: common.uhOh,
    text: (outcome === 'notSaved' ? notSent : unsure).appointmentMoved,
  };
}

const tooLate = ['INVALID_APPOINTMENT_ID', 'JUNIOR_DOCTOR_CONSULTATION_INPROGRESS'];

/** Why an appointment still stands. */
export function whyNotCancelled({ outcome, message }: SaveError, name: string) {
  if (tooLate.includes(message.split(':')[1]?.trim() ?? ''))
    return { title: `Hi, ${name} :)`, description: 'Ongoing / Completed appointments cannot be cancelled.' };
  const texts = {
    refused: 'Your appointment could not be cancelled. Please try again.',
    notSaved: notSent.appointmentCancelled,
    unsure: unsure.appointmentCancelled,
  };
  return { title: common.uhOh, description: texts[outcome] };
}
