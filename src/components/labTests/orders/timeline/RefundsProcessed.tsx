import { Separator } from '@/components/ui/Separator';
import { diagnosticsRefundResample as texts } from '@/config/strings/labTestOrders';
import { rupees } from '@/helpers/money';
import { FoldRow } from './FoldRow';
import { countOfItems } from './model';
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
        text={`${refunds.length} ${texts.refundsProcessed}`}
        isOpen={isOpen}
        onPress={onToggle}
      />
      {isOpen &&
        refunds.flatMap(({ txnID, items, amount }) => [
          !!items?.length && (
            <PricedLine
              key={`${txnID} items`}
              text={`${texts.refundFor}${countOfItems(items.length)}`}
              amount={rupees(amount)}
            />
          ),
          <TransactionLine key={txnID} txnID={txnID} />,
        ])}
    </>
  );
}
