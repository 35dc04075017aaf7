/*
 * Shows the outcome of a medicine order's payment on a coloured ground, with the amount and order
 * number beneath. The state alone picks icon, ground, words and text colour, from tables here and
 * in the shared looks. The caller supplies the payment reference as children, which close the
 * card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Failure } from '@/components/ui/icons/Failure';
import { Pending } from '@/components/ui/icons/Pending';
import { Refund } from '@/components/ui/icons/Refund';
import { Success } from '@/components/ui/icons/Success';
import { colors } from '@/components/ui/theme';
import { rupees, type PaymentState } from '../paymentRecord';
import { stateColors, stateTexts } from './statusLooks';
import { StatusText } from './StatusText';

/**
 * The three refund states share this one object, so a change here alters them all; their words
 * still differ by state.
 */
const refund = { Icon: Refund, backgroundColor: colors.REFUND };
/**
 * Every payment state needs an entry, which the type check enforces, so the lookup in the card
 * always finds a ground.
 */
const grounds = {
  paid: { Icon: Success, backgroundColor: colors.SUCCESS },
  failed: { Icon: Failure, backgroundColor: colors.FAILURE },
  pending: { Icon: Pending, backgroundColor: colors.PENDING },
  refunded: refund,
  refundInitiated: refund,
  refundFailed: refund,
} satisfies Record<PaymentState, object>;

type PaymentStatusCardProps = {
  state: PaymentState;
  /**
   * Passed on as it is, so a missing amount is left to `rupees` to write.
   */
  amount?: number | null;
  orderId?: number | string | null;
  /** The number to ask about the money with. */
  children: ReactNode;
};

/** What became of the money of an order of medicines. */
export function PaymentStatusCard({ state, amount, orderId, children }: PaymentStatusCardProps) {
  const { Icon, backgroundColor } = grounds[state];
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <Icon style={styles.icon} resizeMode="contain" />
      <StatusText testID="paymentStatus" role="heading" aria-level={2} color={stateColors[state]}>
        {stateTexts[state]}
      </StatusText>
      <StatusText testID="amount">{rupees(amount)}</StatusText>
      <StatusText testID="orderId">{`Order ID: ${orderId ?? '--'}`}</StatusText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 4, margin: 20, padding: 16, borderRadius: 10 },
  icon: { width: 45, height: 45 },
});
