import type { PaymentOutcome } from '@/components/shared/payment/types';
import type { GET_PACKAGE_PURCHASE_INFO } from '@/graphql/documents/payments/orders';
import type { ResultOf } from '@/graphql/graphql';
import { paymentStateOf, type PaymentState } from '@/helpers/payments/paymentStates';
import type { Patient } from '@/providers/appCommonValues';

/** What the payment screen and the checkout open the page with. */
export type PackageResultParams = {
  paymentId: string;
  /** As the payment service has it. What holds is told by the back end. */
  paymentStatus?: PaymentOutcome;
  /** For whom a package is that is used at once. */
  oneTapPatient?: Patient;
};

export type PaidOrder = NonNullable<ResultOf<typeof GET_PACKAGE_PURCHASE_INFO>['getOrderInternal']>;

export type Outcome = 'success' | 'failure' | 'refunded' | 'pending';

const outcomes: Partial<Record<PaymentState, Outcome>> = {
  paid: 'success',
  failed: 'failure',
  refunded: 'refunded',
  refundInitiated: 'refunded',
};

export const outcomeOf = (order?: PaidOrder): Outcome =>
  outcomes[paymentStateOf(order?.payment_status)] ?? 'pending';

/** Answers may arrive in another order than they were asked for: what is decided stays so. */
export const newerOf = (known: PaidOrder | undefined, told: PaidOrder) =>
  outcomeOf(known) !== 'pending' && outcomeOf(told) === 'pending' ? known : told;

type PaymentReference = { amount_paid?: number; HC_used?: number; invoice_url?: string | null };

export const paymentReferenceOf = ({ SubscriptionOrderDetails: bought }: PaidOrder) =>
  (bought?.payment_reference ?? {}) as PaymentReference;
