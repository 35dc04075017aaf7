import { isPastAppointment } from '@/helpers/consultations/appointments';
import { instantRead } from '@/helpers/dates';
import type { SharedFile } from '@/platform/incomingShares';
import type { AppointmentRecord } from '../record';

type Answer = {
  activeAppointments?: readonly unknown[] | null;
  followUpAppointments?: readonly unknown[] | null;
};

/** The appointments whose doctor still reads the chat, the latest first. */
export function shareableIn(answer: Answer | null | undefined) {
  const { activeAppointments, followUpAppointments } = answer ?? {};
  if (!activeAppointments || !followUpAppointments) throw new Error('The answer lacks a list');
  const all = [...activeAppointments, ...followUpAppointments] as AppointmentRecord[];
  // A follow-up that is still to come stands in both lists.
  return [...new Map(all.map((one) => [one.id, one])).values()]
    .filter((one) => !isPastAppointment(one.caseSheet, one))
    .sort((one, other) => instantRead(other.appointmentDateTime) - instantRead(one.appointmentDateTime));
}

/** Other applications share texts and links, too; only files can go to a doctor. */
export const filesIn = (shared: readonly SharedFile[]) =>
  shared.flatMap(({ contentUri, fileName }) => (contentUri && fileName ? [{ contentUri, fileName }] : []));
