/*
 * Shows when the order comes, for the cart and for the review of it. The texts are made by
 * deliveryTexts from the items and the number of shipments in the store, so there can be several
 * lines. The caller passes just the screen, which affects the layout and not the times.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { DeliveryScooterIcon } from '@/components/ui/icons/DeliveryScooterIcon';
import { pharmaColors } from '@/components/ui/pharmaColors';
import { Text } from '@/components/ui/Text';
import { fonts } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { deliveryTexts } from '../shared/arrival';

type DeliveryTatDetailsProps = { screen: 'cart' | 'review' };

export function DeliveryTatDetails({ screen }: DeliveryTatDetailsProps) {
  const { serverCartItems, noOfShipments } = useSelector(pharmacyCartSelector);
  // Each text is also the React key of its line, which relies on the texts being different from
  // one another.
  const times = deliveryTexts(serverCartItems, noOfShipments);
  // The review puts the heading above larger times; the cart sets both side by side.
  const isReview = screen === 'review';
  return (
    <View testID="deliveryTime" style={styles.row}>
      <DeliveryScooterIcon style={styles.icon} />
      <View style={[styles.texts, !isReview && styles.inOneRow]}>
        <Text style={styles.heading}>{pharmacyStrings.deliverBy}</Text>
        <View style={styles.times}>
          {times.map((time) => (
            <Text key={time} style={isReview ? styles.largeTime : styles.time}>
              {time}
            </Text>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The heading does not shrink but the times do, so in one row a long time wraps and the heading
 * stays whole.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  icon: { width: 20, height: 20, resizeMode: 'contain' },
  texts: { flex: 1, gap: 2 },
  inOneRow: { flexDirection: 'row' },
  times: { flexShrink: 1 },
  heading: { ...fonts.IBMPlexSansMedium(12), flexShrink: 0, lineHeight: 18, color: pharmaColors.defaultText },
  time: { ...fonts.IBMPlexSansBold(12), lineHeight: 18, color: pharmaColors.defaultText },
  largeTime: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: pharmaColors.defaultText },
});
