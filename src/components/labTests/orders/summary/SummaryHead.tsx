/*
 * Draws the top of an order's bill in two rows: the order number, booking day and status badge,
 * then the test slot beside the way of paying. The texts are derived from the order, while the
 * total is worked out by the caller and handed in. Blocks with nothing to tell are left out.
 */
import { StyleSheet, View } from 'react-native';
import { bookedOn } from '@/components/shared/orders/labTests/card/model';
import { slotTextsOf, type OrderDetails } from '@/components/shared/orders/labTests/order';
import { OrderStatusBadge } from '@/components/shared/orders/labTests/OrderStatusBadge';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsOrders as texts } from '@/config/strings/labTestOrders';
import { exactRupees } from '@/helpers/money';
import { ifKnown } from '@/helpers/text';
import { isPaidOnline } from './model';

/** Which order it is, when somebody comes for it, and how it is paid. */
export function SummaryHead({ order, total }: { order: OrderDetails; total: number }) {
  // The slot block appears if either the time or the day is known, and each of them has its own
  // line, so one may be missing.
  const slot = slotTextsOf(order);
  // As a tagged template, ifKnown gets the label and the display id as separate pieces instead of
  // one finished string.
  const number = ifKnown`${texts.orderId}${order.displayId}`;
  return (
    <>
      <View style={styles.row}>
        <View>
          <Text style={styles.strong}>{number}</Text>
          <Text style={styles.text}>{`${texts.bookedOn}${bookedOn(order)}`}</Text>
        </View>
        <OrderStatusBadge titleText={order.orderStatus} />
      </View>
      <View style={styles.row}>
        {(slot.time || slot.day) && (
          <View>
            <Text style={styles.strong}>{texts.testSlot}</Text>
            {slot.time && <Text style={styles.text}>{slot.time}</Text>}
            {slot.day && <Text style={styles.text}>{slot.day}</Text>}
          </View>
        )}
        {order.orderStatus !== 'PAYMENT_PENDING' && (
          <View style={styles.end}>
            <Text style={styles.strong}>{texts.payment}</Text>
            <Text style={styles.text}>{isPaidOnline(order) ? texts.online : texts.cod}</Text>
            {total !== 0 && <Text style={styles.text}>{exactRupees(total)}</Text>}
          </View>
        )}
      </View>
    </>
  );
}

/**
 * The auto margin in `end` keeps the payment block at the right edge when there is no slot block;
 * space-between alone would put a single child at the start.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  end: { alignItems: 'flex-end', marginLeft: 'auto' },
  strong: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, color: colors.SHERPA_BLUE },
});
