/*
 * Shows a foldable heading with a count of refunds and, once opened, the amount and transaction
 * number of each. The parent holds the fold state.
 */
import { Separator } from '@/components/ui/Separator';
import { diagnosticsRefundResample as texts } from '@/config/strings/labTestOrders';
import { DIAGNOSTIC_JUSPAY_INVALID_REFUND_STATUS } from '@/config/tables/labTestStatuses';
import { plainRupees } from '@/helpers/money';
import { FoldRow } from './FoldRow';
import { countOfItems } from './model';
import { PricedLine } from './PricedLine';
import type { RefundsProps } from './RefundDetails';
import { TransactionLine } from './RefundLines';

/** What was given back for a cancelled order. */
export function RefundsProcessed({ refunds, isOpen, onToggle }: RefundsProps) {
  if (!refunds.length) return null;
  // Leaves out refunds whose status is in the table: of three refunds with one such status, the
  // heading counts 2. A missing status is looked up as an empty string.
  const processed = refunds.filter(
    ({ status }) => !DIAGNOSTIC_JUSPAY_INVALID_REFUND_STATUS.includes(status ?? ''),
  );
  // Each refund gives up to two neighbours in the open list, hence flatMap and the suffix that
  // keeps their keys apart.
  return (
    <>
      <Separator />
      <FoldRow
        testID="refundsProcessed"
        text={`${processed.length} ${texts.refundsProcessed}`}
        isOpen={isOpen}
        onPress={onToggle}
      />
      {isOpen &&
        refunds.flatMap(({ txnID, items, amount }) => [
          !!items?.length && (
            <PricedLine
              key={`${txnID} items`}
              text={`${texts.refundFor} ${countOfItems(items.length)}`}
              amount={plainRupees(amount)}
            />
          ),
          <TransactionLine key={txnID} txnID={txnID} />,
        ])}
    </>
  );
}
