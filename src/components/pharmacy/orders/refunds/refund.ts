import { groupBy } from 'es-toolkit/array/groupBy';
import { refunds } from '@/config/strings/returns';
import { colors } from '@/components/ui/theme';

type Text = string | null | undefined;

/** Money on its way back, for an order or for what was returned of it. */
export type Refund = {
  refundId?: Text;
  refundAmount?: number | null;
  refundReason?: Text;
  refundStatus?: Text;
  mode?: Text;
  /** The reference by which the bank finds the refund. */
  rrn?: Text;
  createdDate?: Text;
  completedDate?: Text;
  expectedRefundTime?: Text;
  /** Only refunds of a return have notes of their own; an order has one list for all its refunds. */
  refundNotes?: readonly (string | null)[] | null;
};

const pending = { word: refunds.pending, color: colors.CHAT_TILE_BG };
const statuses: Record<string, { word: string; color: string } | undefined> = {
  REFUND_REQUEST_NOT_RAISED: pending,
  REFUND_REQUEST_RAISED: pending,
  REFUND_SUCCESSFUL: { word: refunds.completed, color: colors.CONSULT_SUCCESS_TEXT },
  REFUND_FAILED: { word: refunds.failed, color: colors.INPUT_FAILURE_TEXT },
};

export const statusOf = ({ refundStatus }: Refund) =>
  refundStatus
    ? (statuses[refundStatus] ?? {
        word: refundStatus.replaceAll('_', ' '),
        color: colors.DELAYED_NOTICE_NEW,
      })
    : pending;

/** The refunds by their reason, in the order in which the reasons first occur. */
export function groupsOf<One extends Refund>(given: readonly One[], title?: string) {
  const groups = groupBy(given, ({ refundReason }) => refundReason ?? '');
  return Object.entries(groups).map(([reason, own]) => ({
    reason,
    title: title ?? (['', 'na'].includes(reason.toLowerCase()) ? refunds.other_refunds : reason),
    total: own.reduce((sum, { refundAmount }) => sum + (Number(refundAmount) || 0), 0),
    refunds: own,
  }));
}
