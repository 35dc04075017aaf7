import { sumBy } from 'es-toolkit/math/sumBy';
import { twoDecimals } from '@/helpers/money';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import type { AppointmentRecord } from '../record';

export type VisitParams = {
  data: AppointmentRecord;
  /** "notification" offers another time at once, "cancel" asks whether to cancel. */
  from?: string;
};

const madePayments = ({ appointmentPayments }: AppointmentRecord) =>
  (appointmentPayments ?? []).filter((payment) => paymentStateOf(payment?.paymentStatus) === 'paid');

/** What the patient has given for a visit before it. */
export const advanceOf = (visit: AppointmentRecord) =>
  sumBy(madePayments(visit), (payment) => payment?.amountPaid ?? 0);

/** What is left to pay for a visit; undefined when the price is unknown or the visit cancelled. */
export function balanceOf(visit: AppointmentRecord) {
  const { status, discountedAmount: price } = visit;
  if (price == null || status === 'CANCELLED') return undefined;
  return Math.max(0, twoDecimals(price - advanceOf(visit)));
}
