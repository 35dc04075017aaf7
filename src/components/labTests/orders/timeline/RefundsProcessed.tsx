import { Separator } from '@/components/ui/Separator';
import { diagnosticsRefundResample as texts } from '@/config/strings/labTestOrders';
import { rupees } from '@/helpers/money';
import { countOf } from '@/helpers/text';
import { FoldRow } from './FoldRow';
import { countOfItems, isBack } from './model';
import { PricedLine } from './PricedLine';
import type { RefundsProps } from './RefundDetails';
import { TransactionLine } from './RefundLines';

/** What was given back for a cancelled order. */
export function RefundsProcessed({ refunds, isOpen, onToggle }: RefundsProps) {
  if (!refunds.length) return null;
  return (
    <>
      <Separator />
      <FoldRow
        testID="refundsProcessed"
        text={`${countOf(refunds.length, 'refund')} ${refunds.every(isBack) ? 'processed' : 'initiated'}`}
        isOpen={isOpen}
        onPress={onToggle}
      />
      {isOpen &&
        refunds.flatMap(({ txnID, items, ...refund }) => [
          !!items?.length && (
            <PricedLine
              key={`${txnID} items`}
              text={`${texts.refundFor}${countOfItems(items.length)}`}
              amount={rupees(refund.amount)}
            />
          ),
          <TransactionLine key={txnID} txnID={txnID} />,
        ])}
    </>
  );
}
