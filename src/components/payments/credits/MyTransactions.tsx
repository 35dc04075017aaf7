/*
 * Draws the purchases with the health credits each one earned and redeemed. The list gets its
 * entries from a hook and settles on one of four results: nothing after a failure, a spinner while
 * there is no answer, a sentence for an empty list, or one row per entry. A row works out its date
 * and bill from its own entry and keeps no state.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { TxnIcon } from '@/components/ui/icons/TxnIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { dateFormatterDDMM } from '@/helpers/dates';
import { twoDecimals, spacedRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { useCreditTransactions, type CreditTransaction } from './useCreditTransactions';

/** What each purchase brought and took in health credits. */
export function MyTransactions() {
  const { state, answer: transactions } = useCreditTransactions();
  // This comes before the test for a missing answer, because a failed load without an answer would
  // otherwise go on showing the spinner.
  if (state === 'failed') return null;
  // An empty array is truthy and passes on to the next test, so the spinner stands only for an
  // answer that is not there yet.
  if (!transactions)
    return (
      <View style={styles.message}>
        <ActivityIndicator color={colors.APP_GREEN} accessibilityLabel="Loading" />
      </View>
    );
  if (transactions.length === 0)
    return (
      <Text {...generateTestID('noTransactions')} style={[styles.text, styles.none]}>
        You have no transactions
      </Text>
    );
  // Transactions have no id, and their order does not change.
  return transactions.map((entry, index) => <Row key={index} entry={entry} />);
}

const Row = ({ entry }: { entry: CreditTransaction }) => {
  const date = entry.transactionDate ? dateFormatterDDMM(entry.transactionDate, 'DD MMM YYYY') : '--';
  // The bill counts what was paid by credits too: 450 net and 50 redeemed make 500. A missing
  // figure counts as 0.
  const bill = twoDecimals((entry.netAmount ?? 0) + (entry.redeemedHC ?? 0));
  return (
    <View style={styles.row}>
      <TxnIcon />
      <View style={styles.facts}>
        <Text {...generateTestID('businessUnit')} style={styles.text}>
          {entry.businessUnit}
        </Text>
        <Text {...generateTestID('transactionDate')} style={styles.small}>
          {date}
        </Text>
        <Text {...generateTestID('billing')} style={styles.small}>
          {`Billing ${spacedRupees(bill)}`}
        </Text>
      </View>
      <View>
        <Text {...generateTestID('earned')} style={styles.credits}>
          <Text style={{ color: colors.APP_GREEN }}>Earned</Text> {entry.earnedHC ?? 0}
        </Text>
        <Text {...generateTestID('redeemed')} style={styles.credits}>
          <Text style={{ color: colors.REDEEMED_TEXT }}>Redeemed</Text> {entry.redeemedHC ?? 0}
        </Text>
      </View>
    </View>
  );
};

/**
 * The facts take the free width of the row, which pushes the credits to its right edge.
 */
const styles = StyleSheet.create({
  message: { minHeight: 150, alignItems: 'center', justifyContent: 'center' },
  none: { textAlign: 'center' },
  row: { ...viewStyles.cardViewStyle, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  facts: { flex: 1, gap: 2 },
  text: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.SHERPA_BLUE },
  small: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.TEXT_LIGHT_BLUE },
  credits: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, textAlign: 'right', color: colors.SHERPA_BLUE },
});
