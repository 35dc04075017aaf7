/*
 * Derives the types of the transfer page from its query and turns a colleague's photo and slot
 * into what a card can show.
 */
import type { CHOOSE_DOCTOR } from '@/graphql/documents/consultations/doctors';
import type { ResultOf } from '@/graphql/graphql';
import { calendarRead, dateFormatterDDMM, getFormattedDaySubscript } from '@/helpers/dates';
import type { TransferInfo } from '../room/protocol';

export type ChooseDoctorParams = {
  data: TransferInfo;
  patientId: string;
};

export type Colleague = NonNullable<
  NonNullable<NonNullable<ResultOf<typeof CHOOSE_DOCTOR>['getAvailableDoctors']>['availalbeDoctors']>[number]
>;

const photo = /https?:(?:\/\/[\w.-]+:\d+)?[\w /|.-]+\.(?:jpg|gif|png)/;

/**
 * Gives undefined for a missing or unfitting address, for which the card draws an empty box.
 */
export const photoOf = ({ doctorPhoto }: Pick<Colleague, 'doctorPhoto'>) =>
  doctorPhoto && photo.test(doctorPhoto) ? doctorPhoto : undefined;

/**
 * A slot on 5 March 2025 at 10:30 gives 5, its suffix, then "March, Wednesday, 10:30 AM".
 */
export function slotText(slot?: string | null) {
  if (!slot) return '';
  const day = calendarRead(slot).date();
  return `${day}${getFormattedDaySubscript(day)} ${dateFormatterDDMM(slot, 'MMMM, dddd, hh:mm A')}`;
}
