import type { CHOOSE_DOCTOR } from '@/graphql/documents/consultations/doctors';
import type { ResultOf } from '@/graphql/graphql';
import { calendarRead, dateFormatterDDMM, getFormattedDaySubscript } from '@/helpers/dates';
import { doctorTitled } from '@/helpers/text';
import type { TransferInfo } from '../room/protocol';

export type ChooseDoctorParams = {
  data: TransferInfo;
  patientId: string;
  /** The name of the doctor who hands over. */
  formerDoctor?: string | null;
};

export type Colleague = NonNullable<
  NonNullable<NonNullable<ResultOf<typeof CHOOSE_DOCTOR>['getAvailableDoctors']>['availalbeDoctors']>[number]
>;

export const colleagueName = ({ doctorFirstName, doctorLastName }: Colleague) =>
  doctorTitled([doctorFirstName, doctorLastName].filter(Boolean).join(' '));

const photo = /https?:(?:\/\/[\w.-]+:\d+)?[\w /|.-]+\.(?:jpg|gif|png)/;

export const photoOf = ({ doctorPhoto }: Pick<Colleague, 'doctorPhoto'>) =>
  doctorPhoto && photo.test(doctorPhoto) ? doctorPhoto : undefined;

export function slotText(slot?: string | null) {
  const day = calendarRead(slot).date();
  return `${day}${getFormattedDaySubscript(day)} ${dateFormatterDDMM(slot, 'MMMM, dddd, hh:mm A')}`;
}
