/*
 * Draws a sheet that lists the orders still to be paid, each with its price, patient and tests,
 * above a total and a pay button. The list is filtered once, and that same filtered list feeds the
 * rows, the locally computed total and the ids handed to the payment. `usePaymentLink` supplies
 * both the total and the `pay` action. The caller decides whether the popup exists, so the sheet
 * keeps no open state and only reports that it wants to close.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Remove } from '@/components/ui/icons/Remove';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Sheet } from '@/components/ui/Sheet';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import { formatPrice } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { patientOf, standingAmong, testsOf, type UnpaidOrder } from './model';
import { usePaymentLink } from './usePaymentLink';

type PaymentLinkPopUpProps = {
  /** All orders that are paid together. */
  multipleOrdersList: readonly UnpaidOrder[];
  /** The order whose payment was asked for. */
  orderDetailData: UnpaidOrder;
  /**
   * Called here with `false` only, at the moment the pay button is pressed. The cross and the
   * sheet's own closing go through `onPressClose` instead.
   */
  setPayNowPopUp: (isShown: boolean) => void;
  onPressClose: () => void;
  /** One of `DIAGNOSTIC_SOURCE_FOR_PAYMENT_LINK`. */
  source: string;
};

/**
 * A missing price is shown as 0, just as `totalOf` counts it as 0, so rows and sum treat such an
 * order alike.
 */
const spaced = (amount: Parameters<typeof formatPrice>[0]) => `₹  ${formatPrice(amount ?? 0)}`;

/** Which orders wait for a payment, what they cost, and the way to pay. Draw it only while it is open. */
export function PaymentLinkPopUp(props: PaymentLinkPopUpProps) {
  const { setPayNowPopUp, onPressClose } = props;
  // Must come before the hook: `pay` sends the ids of these orders. With three orders of which one
  // is cancelled, there are two rows, two prices in the sum and two ids.
  const orders = standingAmong(props.multipleOrdersList);
  // The sum of the orders shows until the amount of the payment itself arrives, and stays if there
  // is none. Orders of 500 and 300 first give 800; if the payment then asks for 720, the total
  // changes to 720 while the rows keep their own prices.
  const { total, pay } = usePaymentLink(props.orderDetailData, orders);
  const payNow = () => {
    // Closes the popup before the payment starts. `pay` already holds the client, the orders and
    // the navigation, so it runs on after the popup is gone, with the loading state of the shared
    // UI context.
    setPayNowPopUp(false);
    void pay(props.source);
  };
  return (
    <Sheet
      darkness={0.6}
      name={diagnostics.payNowText}
      ignoresTaps
      onClose={onPressClose}
      animationType="slide"
      style={styles.sheet}
    >
      <View style={styles.row}>
        <View style={styles.words}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {nameFormater(diagnostics.payNowText, 'title')}
          </Text>
          <Text style={styles.text}>Payment pending for the below orders</Text>
        </View>
        <Touchable {...generateTestID('button-cross')} accessibilityLabel="Close" onPress={onPressClose}>
          <Remove />
        </Touchable>
      </View>
      <Separator />
      <ScrollView bounces={false} style={styles.list} contentContainerStyle={styles.orders}>
        {orders.map((order) => (
          <View key={order.displayId} style={styles.order}>
            <View style={styles.row}>
              <Text style={[styles.strong, styles.underlined]}>Order ID#{order.displayId}</Text>
              <Text style={styles.strong}>{spaced(order.totalPrice)}</Text>
            </View>
            <Text style={styles.text}>Booked for: {patientOf(order)}</Text>
            <Text style={styles.text}>Tests Booked: {testsOf(order)}</Text>
          </View>
        ))}
      </ScrollView>
      <Separator />
      <View style={styles.row}>
        <Text style={styles.strong}>{common.totalText}</Text>
        <Text {...generateTestID('total')} style={styles.strong}>
          {spaced(total)}
        </Text>
      </View>
      <View style={styles.foot}>
        <Button title={diagnostics.payNowText} onPress={payNow} style={styles.button} />
      </View>
    </Sheet>
  );
}

/**
 * `list` does not grow but may shrink: a few orders keep the sheet low, and many scroll inside its
 * 85% while the total and the button stay in view.
 */
const styles = StyleSheet.create({
  sheet: { gap: 16, maxHeight: '85%' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  words: { flexShrink: 1, gap: 4 },
  title: { ...fonts.IBMPlexSansSemiBold(17), lineHeight: 24, color: colors.SHERPA_BLUE },
  list: { flexGrow: 0, flexShrink: 1 },
  orders: { gap: 20 },
  order: { gap: 4 },
  strong: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  underlined: { textDecorationLine: 'underline' },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  // As wide as the sheet with its edges, of which the button takes its part.
  foot: { alignItems: 'center', marginHorizontal: -16 },
  button: { width: '90%' },
});
