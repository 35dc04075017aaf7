/*
 * Shows the name of the driver beside a round call button while an order is under way. The driver
 * comes from driverOf, and a press hands the phone number to openDialer. Without a number, or in
 * any other status, the section renders nothing.
 */
import { StyleSheet, View } from 'react-native';
import type { Order } from '@/components/shared/orders/medicines/order';
import { WhiteCallRiderIcon } from '@/components/ui/icons/WhiteCallRiderIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { orders } from '@/config/strings/pharmacyOrders';
import { isOrder } from '@/helpers/orderStatus';
import { generateTestID } from '@/helpers/testId';
import { driverOf, openDialer } from './driver';

/** Who brings the order, and how to reach them. */
export function DeliveryExecutiveSection({ order }: { order: Order }) {
  // The empty object lets the destructuring succeed when driverOf finds no driver; both values are
  // then undefined.
  const { driverName, driverPhone } = driverOf(order) ?? {};
  // Only the phone number is required. A missing name still leaves a usable button, whose label
  // falls back to the general title.
  if (!driverPhone || !isOrder('underWay', order.currentStatus)) return null;
  return (
    <View style={styles.band}>
      <View style={styles.person}>
        <Text style={styles.title}>{orders.delivery_executive}</Text>
        <Text {...generateTestID('driverName')} style={styles.name}>
          {driverName}
        </Text>
      </View>
      <Touchable
        {...generateTestID('button-callDriver')}
        accessibilityLabel={`Call ${driverName || orders.delivery_executive}`}
        onPress={() => openDialer(driverPhone)}
        style={styles.call}
      >
        <WhiteCallRiderIcon />
      </Touchable>
    </View>
  );
}

/**
 * `person` takes all the free width, which keeps the button at the right edge. A radius of 22 on a
 * 44 by 44 box makes it a circle.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 14,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: colors.OFF_WHITE,
  },
  person: { flex: 1, gap: 2 },
  title: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  name: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  call: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: colors.BUTTON_ORANGE_NEW,
  },
});
