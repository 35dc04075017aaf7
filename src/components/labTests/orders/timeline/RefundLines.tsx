import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsRefundResample as texts } from '@/config/strings/labTestOrders';
import { rupees } from '@/helpers/money';
import { type Refund } from './model';

/** What went back to the patient, or is on its way. */
export const RefundLines = ({ refunds }: { refunds: readonly Refund[] }) =>
  refunds.map(({ txnID, status, amount }) => (
    <View key={txnID}>
      <Text style={styles.text}>
        {status === 'SUCCESS' ? texts.amountRefunded : texts.refundAmountInitiated} {rupees(amount)}
      </Text>
      <TransactionLine txnID={txnID} />
    </View>
  ));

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
