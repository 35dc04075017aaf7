import { AppConfig } from '@/config/AppConfig';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';

/** How many patients an order may have. 0 while it is not known. */
export type PatientLimit = { most: number; message: string };

export const limitOf = (count?: number | null, text?: string | null): PatientLimit => {
  const most = count || AppConfig.Configuration.MAX_PATIENT_SELECTION;
  return {
    most,
    message: text || diagnosticsCartPage.patientSelectionLimit.replace('{{count}}', String(most)),
  };
};
