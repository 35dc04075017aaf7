import type { PaymentParams } from '@/components/shared/payment/types';
import type { Voucher } from '../../sections';

/** Why a payment did not go through. A refused offer leaves the way to pay without it. */
export type Failure = { offerError?: string; isOffer: boolean };

export type CurrentPayment = {
  /** What the screen was opened with. After a retry, with the order that takes the failed one's place. */
  order: PaymentParams;
  usesCredits: boolean;
  /** The health credits that the user has for this order, once the back end has told. */
  credits?: number;
  /** The voucher that covers a part of the amount. */
  voucher?: Voucher;
  failure?: Failure;
  /** It has failed once, whatever has been tried since. */
  hasFailed?: boolean;
  /** The bank still decides: how long to wait for it, where the back end told. */
  wait?: { seconds?: string | null };
};

type Reordered = Partial<
  Pick<PaymentParams, 'paymentId' | 'amount' | 'orderDetails' | 'disableCOD' | 'paymentCodMessage'>
>;

type PaymentChange =
  | { type: 'creditsChosen' }
  /** Vouchers go with them: what is left to pay would be another amount. */
  | { type: 'creditsDropped' }
  | { type: 'voucherHeld'; voucher: Voucher }
  /** It was used up in another payment. */
  | { type: 'voucherSpent' }
  | { type: 'failed'; failure: Failure }
  | { type: 'waiting'; seconds?: string | null }
  /** Neither waiting nor failed any more. */
  | { type: 'resumed' }
  | { type: 'reordered'; order: Reordered }
  /** A part of the order was cancelled, or credits were spent, while the page was open. */
  | { type: 'owed'; amount: number; credits: number | undefined };

const idle = { failure: undefined, wait: undefined };

export function changePayment(payment: CurrentPayment, change: PaymentChange): CurrentPayment {
  switch (change.type) {
    case 'creditsChosen':
      return { ...payment, usesCredits: true };
    case 'creditsDropped':
      return { ...payment, usesCredits: false, voucher: undefined };
    case 'voucherHeld':
      return { ...payment, voucher: change.voucher };
    case 'voucherSpent':
      return { ...payment, voucher: undefined };
    case 'failed':
      return { ...payment, ...idle, failure: change.failure, hasFailed: true };
    case 'waiting':
      return { ...payment, ...idle, wait: { seconds: change.seconds } };
    case 'resumed':
      return { ...payment, ...idle };
    case 'reordered':
      return { ...payment, ...idle, order: { ...payment.order, ...change.order } };
    case 'owed':
      return { ...payment, credits: change.credits, order: { ...payment.order, amount: change.amount } };
  }
}
