/*
 * Shows one pickup time above the tests of all the orders. The time comes from the first order
 * alone, while each order gets its own block of tests. The change id is passed down unchanged, for
 * the blocks to mark what is new.
 */
import { StyleSheet, View } from 'react-native';
import { slotTextsOf } from '@/components/shared/orders/labTests/order';
import { TimeIcon } from '@/components/ui/icons/TimeIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { dateFormatterDDMM } from '@/helpers/dates';
import { networkRead } from '@/helpers/days';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { PatientTests, type PatientOrder } from './PatientTests';

/**
 * Adds to what PatientTests needs the fields for the pickup time.
 */
type BookedOrder = PatientOrder & {
  /**
   * Without it the time stays blank, even if a slot duration is known.
   */
  slotDateTimeInUTC?: string | null;
  attributesObj?: { slotDurationInMinutes?: number | null } | null;
};

type LabTestsInfoProps = {
  orders: readonly BookedOrder[];
  /** Tests that came with this change are new. */
  changeId?: string | null;
};

/** Such as "05 Jan, 2027 | 09:00 AM - 09:30 AM". */
const pickupOf = (order: BookedOrder) =>
  order.slotDateTimeInUTC
    ? `${dateFormatterDDMM(networkRead(order.slotDateTimeInUTC), 'DD MMM, YYYY')}${ifKnown` | ${slotTextsOf(order).time}`}`
    : '';

/** When somebody comes for the samples, and which tests each patient has. */
export function LabTestsInfo({ orders, changeId }: LabTestsInfoProps) {
  // With no orders this is undefined, which the check before pickupOf allows for: the label then
  // stands without a time and no tests follow.
  const [first] = orders;
  return (
    <View>
      <View style={styles.head}>
        <TimeIcon style={styles.icon} />
        <Text {...generateTestID('pickupTime')} style={styles.text}>
          Pickup Time : <Text style={styles.strong}>{first && pickupOf(first)}</Text>
        </Text>
      </View>
      {orders.map((order) => (
        <PatientTests key={order.displayId} order={order} changeId={changeId} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: colors.LIGHT_GREEN_BG,
  },
  icon: { width: 18, height: 18 },
  text: { ...fonts.IBMPlexSansMedium(13), flex: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  strong: { ...fonts.IBMPlexSansSemiBold(13) },
});
