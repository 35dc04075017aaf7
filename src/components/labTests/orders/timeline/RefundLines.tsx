/*
 * Writes refunds as plain lines of text that cannot be folded. RefundLines picks the wording with
 * isBack, so only the status SUCCESS reads as refunded and any other reads as initiated.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsRefundResample as texts } from '@/config/strings/labTestOrders';
import { plainRupees } from '@/helpers/money';
import { isBack, type Refund } from './model';

/** What went back to the patient, or is on its way. */
export const RefundLines = ({ refunds }: { refunds: readonly Refund[] }) =>
  refunds.map((refund) => (
    <View key={refund.txnID}>
      <Text style={styles.text}>
        {isBack(refund) ? texts.amountRefunded : texts.refundAmountInitiated} {plainRupees(refund.amount)}
      </Text>
      {!!refund.txnID && (
        <Text style={styles.text}>
          {texts.txnNo} {refund.txnID}
        </Text>
      )}
    </View>
  ));

/**
 * The number alone, for views that word the amount themselves. A null or undefined txnID ends the
 * expression early and nothing is drawn.
 */
export const TransactionLine = ({ txnID }: Pick<Refund, 'txnID'>) =>
  txnID && (
    <Text style={styles.text}>
      {texts.txnNo}
      {txnID}
    </Text>
  );

const styles = StyleSheet.create({
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHERPA_BLUE },
});
