/*
 * Reduces the back end's answer to the few values the status screen needs, and its many statuses
 * to three outcomes.
 */
import { NewPaymentStatuses } from '@/config/strings/payments';
import type { GET_APPOINTMENT_INFO } from '@/graphql/documents/payments/orders';
import type { ResultOf } from '@/graphql/graphql';
import { paymentStateOf, type PaymentState } from '@/helpers/payments/paymentStates';

export type Outcome = 'success' | 'failure' | 'pending';

/**
 * States not listed here count as pending in outcomeOf.
 */
const outcomes: Partial<Record<PaymentState, Outcome>> = { paid: 'success', failed: 'failure' };

export const outcomeOf = (status: string | undefined): Outcome =>
  outcomes[paymentStateOf(status)] ?? 'pending';

export type Answer = ReturnType<typeof answerIn>;

/** What the back end knows of the payment for a consultation. */
export function answerIn({ getOrderInternal: order }: ResultOf<typeof GET_APPOINTMENT_INFO>) {
  const appointment = order?.AppointmentDetails?.[0];
  const { actual_price: full, slashed_price: paid } = appointment?.amountBreakup ?? {};
  // A missing order or an empty status is treated as pending.
  const status = order?.payment_status || NewPaymentStatuses.pending;
  // With a full price of 500 and 400 paid, savings are 100. If either amount is missing or zero,
  // they are 0.
  return {
    status,
    displayId: appointment?.displayId ?? '',
    /** What the membership was worth, once the consultation is paid. */
    savings: outcomeOf(status) === 'success' && full && paid ? full - paid : 0,
  };
}
