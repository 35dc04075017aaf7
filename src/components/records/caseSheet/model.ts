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
  /** Opens the page with the times for a follow-up over it. */
  Displayoverlay?: boolean;
  /** 1 where the follow-up is charged. */
  isFollowcount?: number;
};

/** Whether an error says that the consultation never took place. */
export const hasNoCaseSheet = (error: unknown) =>
  error instanceof Refusal && error.code === 'NO_CASESHEET_EXIST';

export function documentName({ details }: CaseSheet, { DoctorInfo, DisplayId }: ConsultDetailsParams) {
  const date = details.appointment?.appointmentDateTime;
  const day = date ? showDate(storedDayRead(date), 'DD MM YYYY') : '';
  const about = DoctorInfo && DisplayId ? `${DisplayId}_${day}_${DoctorInfo.displayName ?? ''}_` : '';
  return safeName(`Prescription_${about}Velorahub${Date.now()}.pdf`);
}
