import { paymentStateOf } from '@/helpers/payments/paymentStates';
import type { AppointmentRecord } from '../record';

export type VisitParams = {
  data: AppointmentRecord;
  /** "notification" offers another time at once, "cancel" asks whether to cancel. */
  from?: string;
};

/** Minutes after the start from which the doctor counts as late. */
export const LATE_AFTER = 30;

/** What is left to pay for a visit; undefined when the price is unknown or the visit cancelled. */
export function balanceOf({ status, discountedAmount: price, appointmentPayments }: AppointmentRecord) {
  if (price == null || status === 'CANCELLED') return undefined;
  const paid = (appointmentPayments ?? [])
    .filter((payment) => paymentStateOf(payment?.paymentStatus) === 'paid')
    .reduce((sum, payment) => sum + (payment?.amountPaid ?? 0), 0);
  return Math.max(0, price - paid);
}
