/*
 * Maps each payment state to its look: icons in three sizes, a ground and a text colour, a title
 * and perhaps a note. Four base looks carry pictures and colours, and the table at the end adds
 * the words. The satisfies clause makes the compiler reject the table when a payment state has no
 * entry, while the exact type of each entry is kept.
 */
import { ConsultFailure } from '@/components/ui/icons/ConsultFailure';
import { ConsultPending } from '@/components/ui/icons/ConsultPending';
import { ConsultRefund } from '@/components/ui/icons/ConsultRefund';
import { ConsultSuccess } from '@/components/ui/icons/ConsultSuccess';
import { FailedIcon } from '@/components/ui/icons/FailedIcon';
import { Failure } from '@/components/ui/icons/Failure';
import { Pending } from '@/components/ui/icons/Pending';
import { PendingIcon } from '@/components/ui/icons/PendingIcon';
import { Refund } from '@/components/ui/icons/Refund';
import { RefundIcon } from '@/components/ui/icons/RefundIcon';
import { Success } from '@/components/ui/icons/Success';
import { SuccessIcon } from '@/components/ui/icons/SuccessIcon';
import { colors } from '@/components/ui/theme';
import { LocalStrings } from '@/config/strings/localStrings';
import type { PaymentState } from '@/helpers/payments/paymentStates';

/** One picture for each size: in lists, on a page of its own, and on pages of consultations. */
const good = {
  Small: SuccessIcon,
  Large: Success,
  OfConsult: ConsultSuccess,
  ground: colors.SUCCESS,
  color: colors.SUCCESS_TEXT,
};
/**
 * The base looks have the same five keys, so a page can read any entry of the table in the same
 * way.
 */
const bad = {
  Small: FailedIcon,
  Large: Failure,
  OfConsult: ConsultFailure,
  ground: colors.FAILURE,
  color: colors.FAILURE_TEXT,
};
/**
 * Used through pending for two states, pending and inCash.
 */
const open = {
  Small: PendingIcon,
  Large: Pending,
  OfConsult: ConsultPending,
  ground: colors.PENDING,
  color: colors.PENDING_TEXT,
};
/**
 * Serves the three refund states, also the failed one, which therefore keeps the refund colours
 * and not those of a failure.
 */
const back = {
  Small: RefundIcon,
  Large: Refund,
  OfConsult: ConsultRefund,
  ground: colors.REFUND,
  color: colors.REFUND_TEXT,
};

/**
 * Read once when the module loads, so the titles and notes are fixed from then on.
 */
const { paymentSuccessful, paymentFailed, paymentPending, paymentRefund } = LocalStrings;
const { failureNote, pendingNote, refundNote } = LocalStrings;

/**
 * Two states point to this one object: cash still owed gets the same title and note as an open
 * payment.
 */
const pending = { ...open, title: paymentPending, note: pendingNote };
/**
 * A refund that was begun and one that is done look alike; refundFailed has its own title and no
 * note.
 */
const refund = { ...back, title: paymentRefund, note: refundNote };

/** How every page tells what became of a payment. Cash that is still owed is not paid. */
export const paymentLooks = {
  paid: { ...good, title: paymentSuccessful, note: undefined },
  failed: { ...bad, title: paymentFailed, note: failureNote },
  pending,
  inCash: pending,
  refunded: refund,
  refundInitiated: refund,
  refundFailed: { ...back, title: 'REFUND FAILED', note: undefined },
} satisfies Record<PaymentState, object>;
