/*
 * Draws one payment as a card, from a transaction that already holds its texts. The upper part is
 * one touchable with the status and the amount; the title, date and kind follow below it, and a
 * button closes the card if the transaction has a way on. The card decides nothing about where a
 * press leads: both presses go to handlers from the list.
 */
import { StyleSheet, View } from 'react-native';
import { paymentLooks } from '@/components/shared/payment/paymentLooks';
import { Button } from '@/components/ui/Button';
import { ArrowRight } from '@/components/ui/icons/ArrowRight';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { spacedRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import type { Transaction } from './model';

type TransactionCardProps = {
  transaction: Transaction;
  /**
   * Runs on a press of the status part, not of the whole card.
   */
  onPress: () => void;
  /**
   * Can run only where the transaction has a `wayOn`, since the button is not drawn without one.
   */
  onGoOn: () => void;
};

export function TransactionCard({ transaction, onPress, onGoOn }: TransactionCardProps) {
  const { payment, notice, title, date, kind, isCancelled, wayOn } = transaction;
  // The state picks icon, words and colour together, and the amount shares the colour of the
  // words.
  const { Small: Icon, title: status, color } = paymentLooks[payment.state];
  // The loose comparison catches null and undefined alike, while an amount of 0 is still written
  // out.
  const amount = payment.amount == null ? '' : spacedRupees(payment.amount);
  // The outer test id carries the transaction's id, which tests cut out again to tell the cards
  // apart. The label of the touchable adds the title to status and amount: the title is drawn
  // outside the touchable, so a screen reader would not tell there which payment the press opens.
  return (
    <View testID={`transaction-${transaction.id}`} style={styles.card}>
      {notice && (
        <Text {...generateTestID('refundNotice')} style={styles.notice}>
          {notice}
        </Text>
      )}
      <Touchable
        {...generateTestID('button-transaction')}
        aria-label={`${status}${ifKnown` ${amount}`}${ifKnown`, ${title}`}`}
        opacity={0.5}
        onPress={onPress}
        style={styles.body}
      >
        <Icon resizeMode="contain" />
        <Text {...generateTestID('status')} style={[styles.status, styles.fill, { color }]}>
          {status}
        </Text>
        <Text {...generateTestID('amount')} style={[styles.status, { color }]}>
          {amount}
        </Text>
        <View style={styles.arrow}>
          <ArrowRight />
        </View>
      </Touchable>
      <View style={styles.row}>
        <Text {...generateTestID('title')} style={[styles.title, styles.fill]}>
          {title}
        </Text>
        {isCancelled && <Text style={styles.cancelled}>Cancelled</Text>}
      </View>
      <View style={styles.row}>
        <Text {...generateTestID('date')} style={[styles.text, styles.fill]}>
          {date}
        </Text>
        {kind && (
          <Text {...generateTestID('kind')} style={styles.text}>
            {kind}
          </Text>
        )}
      </View>
      {wayOn && (
        <View style={styles.foot}>
          <Button title={wayOn.title} onPress={onGoOn} style={styles.button} />
        </View>
      )}
    </View>
  );
}

/**
 * The arrow is as wide as its wrapping row and so drops to a line of its own, at the right. The
 * minimum width of `fill` makes a neighbour wrap to the next line before the text is squeezed
 * below 90.
 */
const styles = StyleSheet.create({
  card: { ...viewStyles.pageCard, gap: 6 },
  notice: { ...fonts.IBMPlexSansMedium(12), lineHeight: 17, color: colors.ASTRONAUT_BLUE },
  body: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, minHeight: 44 },
  arrow: { width: '100%', alignItems: 'flex-end' },
  fill: { flex: 1, minWidth: 90 },
  status: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  title: { ...fonts.IBMPlexSansMedium(15), lineHeight: 21, color: colors.SHERPA_BLUE },
  cancelled: { ...fonts.IBMPlexSansMedium(13), lineHeight: 21, color: colors.FAILURE_TEXT },
  text: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.TEXT_LIGHT_BLUE },
  // As wide as the card, whose padding it takes back.
  foot: { alignItems: 'center', marginTop: 10, marginHorizontal: -16 },
  // Wider where a page is enlarged so much that its title needs it.
  button: { width: 'auto', minWidth: '80%' },
});
