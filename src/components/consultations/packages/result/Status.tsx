/*
 * Shows the icon, title and text that belong to the outcome of a payment. The looks table holds
 * them for each outcome, and the component adds what depends on more than that: the amount, the
 * text for a consultation booked at once, and the link to refresh. It keeps no state, so a refresh
 * shows only when the caller passes a new outcome.
 */
import { StyleSheet, View } from 'react-native';
import { paymentLooks } from '@/components/shared/payment/paymentLooks';
import { PaymentFailedIcon } from '@/components/ui/icons/PaymentFailedIcon';
import { PaymentPendingIcon } from '@/components/ui/icons/PaymentPendingIcon';
import { PaymentSuccess } from '@/components/ui/icons/PaymentSuccess';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { consultPackages } from '@/config/strings/consultPackages';
import { plainRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import type { Outcome } from './model';

/**
 * satisfies makes the compiler ask for an entry for each Outcome, yet keeps the exact type of
 * every entry, so Icon, title, color and text can be taken out below without a cast. A new outcome
 * has to be added here too.
 */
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

/**
 * Takes the place of the success text alone; icon, title and colour stay those of any successful
 * payment.
 */
const BOOKED = 'Yayy! Your booking is complete.You can talk to a doctor within 15 minutes.';

type StatusProps = {
  outcome: Outcome;
  /** The amount of the order; missing where it does not show. A failed order was not placed. */
  amount?: number | null;
  /** The package is for one consultation, which is booked at once. */
  isOneTap: boolean;
  /**
   * Can be called only while the outcome is pending, as the link is not drawn otherwise.
   */
  onRefresh: () => void;
};

/** What became of the payment for a package. */
export function Status({ outcome, amount, isOneTap, onRefresh }: StatusProps) {
  const { Icon, title, color, text } = looks[outcome];
  // The test against null lets an amount of 0 through, which a plain truth test would drop. The
  // colour of the outcome comes last in the style arrays and so replaces the one in styles.text,
  // while the line with the amount keeps the default.
  return (
    <View style={styles.column}>
      <Icon style={styles.icon} />
      <Text role="heading" aria-level={1} style={[styles.title, { color }]}>
        {title}
      </Text>
      {amount != null && (outcome === 'success' || outcome === 'pending') && (
        <Text {...generateTestID('orderPlaced')} accessibilityLabel={undefined} style={styles.text}>
          {`Your order of ${plainRupees(amount)} is placed`}
        </Text>
      )}
      <Text role="status" style={[styles.text, { color }]}>
        {isOneTap && outcome === 'success' ? BOOKED : text}
      </Text>
      {outcome === 'pending' && (
        <Touchable {...generateTestID('button-refresh')} accessibilityLabel="REFRESH" onPress={onRefresh}>
          <Text style={[viewStyles.yellowTextStyle, styles.link]}>REFRESH</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 10, paddingHorizontal: 24 },
  icon: { width: 48, height: 48 },
  title: { ...fonts.IBMPlexSansBold(16), lineHeight: 22, textAlign: 'center' },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, textAlign: 'center', color: colors.SHERPA_BLUE },
  link: { paddingVertical: 8, textDecorationLine: 'underline' },
});
