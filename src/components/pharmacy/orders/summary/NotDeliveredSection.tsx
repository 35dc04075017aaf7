/*
 * Offers a call to the driver for a limited time after delivery. The decision rests on the order's
 * status history and the clock at the moment of rendering, so a band already on screen stays until
 * the next render.
 */
import { StyleSheet, View } from 'react-native';
import type { Order } from '@/components/shared/orders/medicines/order';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { orders } from '@/config/strings/pharmacyOrders';
import { DAY, instantRead } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { driverOf, openDialer } from './driver';

/** For a day after an order counts as delivered: the way to say that it is not there. */
export function wasJustDelivered({ currentStatus, medicineOrdersStatus }: Order) {
  // The current status carries no time of its own here, so the moment of delivery is taken from
  // the first DELIVERED entry in the history.
  const delivery = medicineOrdersStatus?.find(({ orderStatus }) => orderStatus === 'DELIVERED');
  // With a DAY of 24 hours, a delivery at 10:00 keeps the band until just before 10:00 the next
  // day; the comparison is strict.
  return currentStatus === 'DELIVERED' && Date.now() < instantRead(delivery?.statusDate) + DAY;
}

export function NotDeliveredSection({ order }: { order: Order }) {
  // The number may be missing, and the press handler then stops before openDialer.
  const phone = driverOf(order)?.driverPhone;
  if (!wasJustDelivered(order)) return null;
  return (
    <View style={styles.band}>
      <Text style={styles.text}>{`${orders.order_not_deliver_txt} `}</Text>
      <Touchable
        {...generateTestID(`button-${orders.call_delivery_executive_txt}`)}
        onPress={() => phone && openDialer(phone)}
      >
        <Text style={styles.link}>{orders.call_delivery_executive_txt}</Text>
      </Touchable>
    </View>
  );
}

/**
 * The band wraps, so on a narrow screen the link moves below the question.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginTop: 14,
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: colors.OFF_WHITE,
  },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansBold(12), lineHeight: 18, color: colors.TANGERINE_YELLOW },
});
