/*
 * Draws a coloured card with the icon and title of a payment's state, then the amount, the order
 * number and whatever the caller puts below them. The looks come from `paymentLooks`, so the card
 * itself decides nothing about the state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { paymentLooks } from '@/components/shared/payment/paymentLooks';
import { colors } from '@/components/ui/theme';
import { twoDecimals } from '@/helpers/money';
import type { PaymentState } from '@/helpers/payments/paymentStates';
import { StatusText } from '@/components/shared/payment/records/StatusText';

type PaymentStatusCardProps = {
  state: PaymentState;
  /**
   * Missing counts as 0, so the amount line is there even when no amount is known.
   */
  amount?: number | null;
  /**
   * Gives '--' only for null or undefined; a number 0 is shown as 0.
   */
  orderId?: number | string | null;
  /** The number that the user names when asking about the payment. */
  children: ReactNode;
};

/** Whether the payment of a medicine order succeeded. */
export function PaymentStatusCard({ state, amount, orderId, children }: PaymentStatusCardProps) {
  // Taken apart at once, so a state without an entry in `paymentLooks` would throw here.
  const { Large: Icon, ground: backgroundColor, title, color } = paymentLooks[state];
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <Icon style={styles.icon} resizeMode="contain" />
      <StatusText testID="paymentStatus" role="heading" aria-level={2} color={color}>
        {title}
      </StatusText>
      <StatusText testID="amount" color={colors.SHADE_GREY}>
        {`₹ ${twoDecimals(amount ?? 0)}`}
      </StatusText>
      <StatusText testID="orderId" color={colors.SHADE_GREY}>
        {`Order ID: ${orderId ?? '--'}`}
      </StatusText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 4, margin: 20, padding: 16, borderRadius: 10 },
  icon: { width: 45, height: 45 },
});
