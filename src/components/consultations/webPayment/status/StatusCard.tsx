/*
 * Shows the payment's status as a card with an icon, a title, the amount and the order number. The
 * status is read in two ways: paymentStateOf reduces it to a state that picks the icon, title and
 * colour, while the raw status itself picks the border.
 */
import { StyleSheet } from 'react-native';
import { paymentLooks } from '@/components/shared/payment/paymentLooks';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { NewPaymentStatuses } from '@/config/strings/payments';
import { twoDecimals } from '@/helpers/money';
import { paymentStateOf } from '@/helpers/payments/paymentStates';
import { generateTestID } from '@/helpers/testId';

/** Only these statuses of the back end have one. */
const borders: Record<string, string | undefined> = {
  [NewPaymentStatuses.failure]: colors.FAILURE_TEXT,
  [NewPaymentStatuses.pending]: colors.PENDING_TEXT,
};

type StatusCardProps = { status?: string; price: number; displayId: string | number };

export function StatusCard({ status, price, displayId }: StatusCardProps) {
  const state = paymentStateOf(status);
  // The one colour tints both the title and the amount, so the two agree for each state.
  const { OfConsult: Icon, title, color } = paymentLooks[state];
  // A status that borders does not list gives undefined here. The style array below then holds a
  // falsy entry, which React Native ignores, and the card stays without a border.
  const borderColor = borders[status ?? ''];
  return (
    <News role="status" style={[styles.card, borderColor && { ...styles.bordered, borderColor }]}>
      <Icon resizeMode="contain" style={styles.icon} />
      <Text
        {...generateTestID('paymentStatus')}
        role="heading"
        aria-level={2}
        style={[styles.title, { color }]}
      >
        {state === 'paid' || state === 'failed' ? ` ${title}` : title}
      </Text>
      <Text {...generateTestID('amount')} style={[styles.title, { color }]}>
        {`₹ ${twoDecimals(price)}`}
      </Text>
      <Text {...generateTestID('orderId')} style={styles.text}>{`Order ID: ${displayId}`}</Text>
    </News>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, alignItems: 'center', gap: 8, marginHorizontal: 20, padding: 20 },
  bordered: { borderWidth: 1.5, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  icon: { width: 45, height: 45 },
  title: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22 },
  text: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
