import { ReasonFor_Cancel_Consultation } from '@/config/strings/appointments';

/** The reasons offered to a patient who cancels a consultation. */
export const CancelConsultation = { reason: Object.values(ReasonFor_Cancel_Consultation) };
