/*
 * Chooses the extra content of a timeline step from its status and, for some statuses, from
 * whether the order has reached it. The checks run from top to bottom and the first match returns,
 * so their order matters if a status fits more than one. What the step itself does not carry, such
 * as the invoice, the slot or the callbacks, comes from tracked, which may be absent.
 */
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsOrders, diagnosticsRefundResample } from '@/config/strings/labTestOrders';
import {
  DIAGNOSTIC_ORDER_CANCELLED_STATUS,
  DIAGNOSTIC_SAMPLE_COLLECTED_STATUS,
} from '@/config/tables/labTestStatuses';
import { dateFormatterDDMM } from '@/helpers/dates';
import { networkRead } from '@/helpers/days';
import { CollectorStep } from './CollectorStep';
import type { Step, TrackedOrder } from './model';
import { RefundDetails } from './RefundDetails';
import { RefundLines } from './RefundLines';
import { RefundsProcessed } from './RefundsProcessed';

type StepContentProps = { step: Step; tracked?: TrackedOrder; isOpen: boolean; onToggle: () => void };

/** What only steps of one status show, such as the collector or a refund. */
export function StepContent({ step, tracked, isOpen, onToggle }: StepContentProps) {
  const { status, isReached, refunds } = step;
  const order = tracked?.order;
  // Both foldable refund views take the same three props. RefundLines gets the refunds alone, as
  // it has nothing to open.
  const fold = { refunds, isOpen, onToggle };
  if (status === 'PHLEBO_CHECK_IN')
    return tracked && <CollectorStep tracked={tracked} isReached={isReached} />;
  if (DIAGNOSTIC_SAMPLE_COLLECTED_STATUS.includes(status))
    return isReached ? (
      <Invoice tracked={tracked} />
    ) : (
      <Note text={diagnosticsRefundResample.invoiceToBeGenerated} />
    );
  // Reached and still ahead show different things here: a link for rating, or a note about the
  // reports.
  if (status === 'ORDER_COMPLETED') {
    // Returns even when there is nothing to rate, so a completed step never falls through to the
    // note below.
    if (isReached) return tracked?.mayRate && <RateLink onPress={tracked.actions.rateOrder} />;
    // While tracked is absent the order is undefined, which also differs from
    // PARTIAL_ORDER_COMPLETED, so the note shows then too.
    return (
      order?.orderStatus !== 'PARTIAL_ORDER_COMPLETED' && (
        <Note text={diagnosticsRefundResample.reportsWillBeShared} />
      )
    );
  }
  // The slot is read from the order and not from the step, so two rescheduled steps would show the
  // same time.
  if (status === 'ORDER_RESCHEDULED')
    return (
      order?.slotDateTimeInUTC && (
        <>
          <Separator />
          <Note
            text={`Rescheduled for ${dateFormatterDDMM(networkRead(order.slotDateTimeInUTC), 'DD MMM, hh:mm A')}`}
          />
        </>
      )
    );
  if (status === 'ORDER_FAILED' || status === 'PAYMENT_FAILED') return <RefundLines refunds={refunds} />;
  if (status === 'REFUND_INITIATED' || status === 'PARTIAL_REFUND_INITIATED')
    return <RefundDetails {...fold} />;
  // For a status that no branch knows this gives false, which React draws as nothing.
  return DIAGNOSTIC_ORDER_CANCELLED_STATUS.includes(status) && <RefundsProcessed {...fold} />;
}

const Note = ({ text }: { text: string }) => <Text style={styles.note}>{text}</Text>;

/**
 * A reached step can still lack its invoice. Until the order has an invoiceURL, neither the note
 * nor the button appears.
 */
const Invoice = ({ tracked }: { tracked?: TrackedOrder }) =>
  tracked?.order.invoiceURL && (
    <View style={styles.row}>
      <Note text={diagnosticsRefundResample.invoiceGenerated} />
      <TextButton title="VIEW INVOICE" onPress={tracked.actions.downloadInvoice} />
    </View>
  );

const RateLink = ({ onPress }: { onPress: () => void }) => (
  <>
    <Separator />
    <TextButton title={diagnosticsOrders.rateYourExperience} onPress={onPress} />
  </>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  note: { ...fonts.IBMPlexSansRegular(12), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
});
