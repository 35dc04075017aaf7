/*
 * Maps each payment state to its headline and its colour; as both tables are Records over
 * PaymentState, a state added there will not compile until both have it.
 */
import { colors } from '@/components/ui/theme';
import { readable } from '@/components/ui/readable';
import { LocalStrings } from '@/config/strings/localStrings';
import type { PaymentState } from '../paymentRecord';

export const stateTexts: Record<PaymentState, string> = {
  paid: LocalStrings.paymentSuccessful,
  failed: LocalStrings.paymentFailed,
  pending: LocalStrings.paymentPending,
  refunded: LocalStrings.paymentRefund,
  refundInitiated: 'REFUND INITIATED',
  refundFailed: 'REFUND FAILED',
};

/**
 * The refund states share one colour, so the headline alone tells them apart.
 */
export const stateColors: Record<PaymentState, string> = {
  paid: readable.green,
  failed: colors.DEEP_RED,
  pending: colors.SHERPA_BLUE,
  refunded: colors.REFUND_TEXT,
  refundInitiated: colors.REFUND_TEXT,
  refundFailed: colors.REFUND_TEXT,
};
