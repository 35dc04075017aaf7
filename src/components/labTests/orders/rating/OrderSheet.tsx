/*
 * Shows one order in a sheet that slides up over the page: its number, patient, tests, slot and
 * payment. Fields of an order may be absent, so the values are worked out before the markup, which
 * leaves out a booking date, list, slot or payment line that has nothing to show. The patient's
 * name comes from the patients provider by way of the id in the order. The sheet keeps no state of
 * its own: whoever mounts it opens it, and has to unmount it when onClose is called.
 */
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { compact } from 'es-toolkit/array/compact';
import { StyleSheet, View } from 'react-native';
import { Remove } from '@/components/ui/icons/Remove';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { networkRead } from '@/helpers/days';
import { getPatientDetailsById } from '@/helpers/labTests/patients';
import { rupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { useAllCurrentPatients } from '@/providers/patients';
import { slotTextsOf } from '@/components/shared/orders/labTests/order';
import { greyVeil } from '../ratingRequest/greyVeil';
import type { RatableOrder } from './model';
import { extractPatientDetails } from '@/helpers/profiles';

// For days such as "2nd".
dayjs.extend(advancedFormat);

/**
 * The order may be an empty object, as the rating page passes one while it has none, so no field
 * can be relied on.
 */
type OrderSheetProps = { order: RatableOrder; onClose: () => void };

/** Reminds of the order that is rated. */
export function OrderSheet({ order, onClose }: OrderSheetProps) {
  // Added to the 16 of the sheet's own padding: with an edge of 34 the content ends 50 above the
  // bottom.
  const { bottom } = useWindowEdges();
  const { allCurrentPatients } = useAllCurrentPatients();
  const patient = getPatientDetailsById(allCurrentPatients, order.patientId);
  // Empty parts are filtered out before the join below, so a patient without a salutation reads
  // "Tests for Asha Rao" with single spaces.
  const { patientSalutation, patientName } = extractPatientDetails(patient);
  // The double negation on these values in the markup matters: a bare 0 or empty string in a View
  // would count as text outside a Text, which React Native rejects. A total of 0 therefore shows
  // no price line.
  const { slotDateTimeInUTC, attributesObj, createdDate, paymentType, totalPrice } = order;
  const slot = slotTextsOf({ slotDateTimeInUTC, attributesObj });
  // Both the list and its entries may be null. Without compact, taking itemName out of a null
  // entry would throw.
  const items = compact(order.diagnosticOrderLineItems ?? []);
  const title = ifKnown`Order ID #${order.displayId}`;
  return (
    <Overlay name={title} onClose={onClose} animationType="slide" style={greyVeil}>
      <View style={[styles.sheet, { paddingBottom: 16 + bottom }]}>
        <View style={styles.row}>
          <Text testID="orderID" role="heading" aria-level={2} style={styles.heading}>
            {title}
          </Text>
          <Touchable {...generateTestID('button-remove')} accessibilityLabel="Close" onPress={onClose}>
            <Remove />
          </Touchable>
        </View>
        {!!createdDate && (
          <Text style={styles.text}>{`Booked on ${networkRead(createdDate).format('Do MMM')}`}</Text>
        )}
        <Text style={styles.text}>
          {['Tests for', patientSalutation, patientName.trim()].filter(Boolean).join(' ')}
        </Text>
        {items.length > 0 && (
          <ScrollView style={styles.items}>
            {items.map(({ itemName }, index) => (
              <Text key={index} style={styles.text}>{ifKnown`• ${itemName}`}</Text>
            ))}
          </ScrollView>
        )}
        <View style={styles.row}>
          <View style={styles.facts}>
            <Text style={styles.label}>Time Slot</Text>
            {slot.time && (
              <Text testID="rangeTime" style={styles.text}>
                {slot.time}
              </Text>
            )}
            {slot.day && (
              <Text testID="bookedForDate" style={styles.text}>
                {slot.day}
              </Text>
            )}
          </View>
          <View style={[styles.facts, styles.payment]}>
            <Text style={styles.label}>Payment</Text>
            {!!paymentType && <Text style={styles.text}>{paymentType}</Text>}
            {!!totalPrice && <Text style={styles.text}>{rupees(totalPrice)}</Text>}
          </View>
        </View>
      </View>
    </Overlay>
  );
}

/**
 * The sheet stops at 80% of the height. Only the list of tests may shrink in that column, so a
 * long list scrolls while the heading and the payment keep their size.
 */
const styles = StyleSheet.create({
  sheet: { ...viewStyles.sheet, gap: 10, maxHeight: '80%', padding: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  heading: { ...fonts.IBMPlexSansSemiBold(15), flexShrink: 1, lineHeight: 22, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  items: {
    flexGrow: 0,
    flexShrink: 1,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 5,
    backgroundColor: colors.BGK_GRAY,
  },
  facts: { flexShrink: 1 },
  payment: { alignItems: 'flex-end' },
  label: { ...fonts.IBMPlexSansMedium(12), lineHeight: 18, color: colors.SHADE_GREY },
});
