import type { PaymentOutcome } from '@/components/shared/payment/types';
import type { GET_PACKAGE_PURCHASE_INFO } from '@/graphql/documents/payments/orders';
import type { ResultOf } from '@/graphql/graphql';
import { paymentStateOf, type PaymentState } from '@/helpers/payments/paymentStates';
import type { Patient } from '@/providers/appCommonValues';

/** The parameters that the payment screen and the checkout give to the page. */
export type PackageResultParams = {
  paymentId: string;
  /** The status that the payment service has told. The back end's own is the one that counts. */
  paymentStatus?: PaymentOutcome;
  /** The patient of a one-tap consultation, which is booked as soon as it is paid. */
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

/** The newer of two answers. They may arrive in any order, so a decided payment never becomes pending again. */
export const newerOf = (known: PaidOrder | undefined, told: PaidOrder) =>
  outcomeOf(known) !== 'pending' && outcomeOf(told) === 'pending' ? known : told;

type PaymentReference = { amount_paid?: number; HC_used?: number; invoice_url?: string | null };

export const paymentReferenceOf = ({ SubscriptionOrderDetails: bought }: PaidOrder) =>
  (bought?.payment_reference ?? {}) as PaymentReference;
