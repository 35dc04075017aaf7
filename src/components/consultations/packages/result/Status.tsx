import { StyleSheet, View } from 'react-native';
import { PaidWays } from '@/components/shared/payment/PaidWays';
import { paymentLooks } from '@/components/shared/payment/paymentLooks';
import { PaymentFailedIcon } from '@/components/ui/icons/PaymentFailedIcon';
import { PaymentPendingIcon } from '@/components/ui/icons/PaymentPendingIcon';
import { PaymentSuccess } from '@/components/ui/icons/PaymentSuccess';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { consultPackages } from '@/config/strings/consultPackages';
import { rupees } from '@/helpers/money';
import { givenIn, type PaidBy } from '@/helpers/payments/paidBy';
import { generateTestID } from '@/helpers/testId';
import type { Outcome } from './model';
import { WAITS } from './useOneTapBooking';

const looks = {
  success: {
    Icon: PaymentSuccess,
    ...paymentLooks.paid,
    text: consultPackages.purchaseSuccessful.trim(),
  },
  failure: {
    Icon: PaymentFailedIcon,
    ...paymentLooks.failed,
    text: 'Your payment could not be completed. We apologize for the inconvenience caused. Please try again to complete your booking.',
  },
  refunded: {
    Icon: PaymentSuccess,
    ...paymentLooks.refunded,
    text: 'Your payment is returned to you. The health package has not been purchased.',
  },
  pending: {
    Icon: PaymentPendingIcon,
    ...paymentLooks.pending,
    text: 'The payment is in progress to purchase the health package. It may take around 10 minutes to confirm your payment. We apologize to you for the inconvenience caused. You can click REFRESH to see the update.',
  },
} satisfies Record<Outcome, object>;

const BOOKS = 'Your payment is complete. We now book the next doctor who is free.';

type StatusProps = {
  outcome: Outcome;
  /** Missing where it does not show. */
  paid?: PaidBy | null;
  /** The package is for one consultation, which is booked at once. */
  isOneTap: boolean;
  onRefresh: () => void;
};

/** What became of the payment for a package. */
export function Status({ outcome, paid, isOneTap, onRefresh }: StatusProps) {
  const { Icon, title, color, text } = looks[outcome];
  return (
    <View style={styles.column}>
      <Icon style={styles.icon} />
      <Text {...generateTestID(title)} role="heading" aria-level={1} style={[styles.title, { color }]}>
        {title}
      </Text>
      {paid && outcome === 'success' && (
        <>
          <Text {...generateTestID('orderPlaced')} accessibilityLabel={undefined} style={styles.text}>
            {`Your order of ${rupees(givenIn(paid))} is placed`}
          </Text>
          <PaidWays paid={paid} />
        </>
      )}
      <Text role="status" style={[styles.text, { color }]}>
        {isOneTap && outcome === 'success' ? BOOKS : text}
      </Text>
      {isOneTap && outcome === 'pending' && <Text style={styles.text}>{WAITS}</Text>}
      {outcome === 'pending' && (
        <Touchable {...generateTestID('button-refresh')} accessibilityLabel="REFRESH" onPress={onRefresh}>
          <Text style={[viewStyles.yellowTextStyle, styles.link]}>REFRESH</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 10 },
  icon: { width: 48, height: 48 },
  title: { ...fonts.IBMPlexSansBold(16), lineHeight: 22 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, textAlign: 'center', color: colors.SHERPA_BLUE },
  link: { paddingVertical: 8, textDecorationLine: 'underline' },
});
