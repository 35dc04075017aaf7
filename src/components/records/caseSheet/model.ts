import type { SlotDoctor } from '@/components/shared/booking/types';
import { Refusal } from '@/graphql/client/refusal';
import { showDate } from '@/helpers/dates';
import { storedDayRead } from '@/helpers/days';
import { safeName } from '@/helpers/files';
import type { CaseSheet } from './caseSheet';

export type ConsultDetailsParams = {
  /** The appointment, which is all that a link knows. */
  CaseSheet?: string;
  DoctorInfo?: SlotDoctor | null;
  appointmentType?: string | null;
  DisplayId?: string | number | null;
  PatientUHID?: string | null;
  /** Offers the times of a follow-up at once. */
  Displayoverlay?: boolean;
  /** 1 where the follow-up is charged. */
  isFollowcount?: number;
};

/** What the back end answers where nobody has been seen by the doctor. */
export const hasNoCaseSheet = (error: unknown) =>
  error instanceof Refusal && error.code === 'NO_CASESHEET_EXIST';

export function documentName({ details }: CaseSheet, { DoctorInfo, DisplayId }: ConsultDetailsParams) {
  const date = details.appointment?.appointmentDateTime;
  const day = date ? showDate(storedDayRead(date), 'DD MM YYYY') : '';
  const about = DoctorInfo && DisplayId ? `${DisplayId}_${day}_${DoctorInfo.displayName ?? ''}_` : '';
  return safeName(`Prescription_${about}Velorahub${Date.now()}.pdf`);
}
