import type { PaymentInformation } from '@/helpers/analytics/paymentEvents';
import type { ProcessResult } from '@/platform/payments';

export type ConfirmationParams = {
  appointmentId?: string;
  displayId?: number | string | null;
  /** These come from the payment screen alone. */
  paymentStatus?: string;
  defaultClevertapEventParams?: PaymentInformation;
  payload?: ProcessResult;
};
