import type { PaymentInformation } from '@/helpers/analytics/paymentEvents';
import type { ProcessResult } from '@/platform/payments';

export type ConfirmationParams = {
  appointmentId?: string;
  displayId?: number | string | null;
  /** Only the payment screen passes this and what follows. */
  paymentStatus?: string;
  defaultClevertapEventParams?: PaymentInformation;
  payload?: ProcessResult;
};
