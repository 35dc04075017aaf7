/*
 * Offers to pay the remaining balance of an order online. All decisions lie with usePayNow: it
 * says whether there is anything to show, how much is due and what the button does. The card has
 * three outcomes, namely nothing, a notice that the bank is checking the payment, or the offer
 * with its button.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/shared/orders/medicines/Button';
import type { Order } from '@/components/shared/orders/medicines/order';
import { PayNowIllustrationIcon } from '@/components/ui/icons/PayNowIllustrationIcon';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { usePayNow } from './usePayNow';

/** Lets somebody who would pay at the door pay now. */
export function PayNowCard({ order }: { order: Order }) {
  const payment = usePayNow(order);
  if (!payment) return null;
  // This must come before the offer: while the bank is checking a payment the card has no button,
  // so a second payment cannot be started from it.
  if (payment.isWithBank)
    return (
      <News role="status" style={styles.card}>
        <Text {...generateTestID('payNowWithBank')} style={styles.text}>
          {`Your payment of ${rupees(payment.due)} is being checked by the bank.`}
        </Text>
      </News>
    );
  // The extra sentence tells the user that the payment covers more than this one shipment, and
  // shows only when isForOthersToo is set.
  return (
    <View style={styles.card}>
      <View style={styles.offer}>
        <Text {...generateTestID('payNowText')} style={styles.text}>
          {`Pay now the remaining balance of ${rupees(payment.due)} for hassle free delivery.`}
        </Text>
        {payment.isForOthersToo && (
          <Text {...generateTestID('payNowForAll')} style={styles.text}>
            This pays for all shipments of your order that are still to come.
          </Text>
        )}
        <Button title="PAY NOW" onPress={payment.pay} style={styles.button} />
      </View>
      <PayNowIllustrationIcon resizeMode="contain" style={styles.picture} />
    </View>
  );
}

/**
 * The offer takes the width left beside the picture, so its texts wrap instead of pushing the
 * picture out. The notice uses the same card style.
 */
const styles = StyleSheet.create({
  card: {
    ...viewStyles.cardViewStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 16,
    marginHorizontal: 20,
    padding: 16,
  },
  offer: { flex: 1, gap: 12 },
  text: { ...fonts.IBMPlexSansMedium(13), lineHeight: 19, color: colors.SHERPA_BLUE },
  button: { width: 120 },
  picture: { width: 72, height: 72 },
});
