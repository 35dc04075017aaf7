/*
 * Shows one shipment on the page of an order: a title, the count where there is one, and the table
 * of items. It works nothing out itself; shipmentOf turns the order into texts and looks, and the
 * rows only draw them. The layout event passes the offset of the section to the parent each time
 * the layout changes.
 */
import { StyleSheet, View } from 'react-native';
import type { Order } from '@/components/shared/orders/medicines/order';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { shipmentOf } from './shipment';
import { ShipmentItemRow, ShipmentItemsHeader } from './ShipmentItems';

type ShipmentDetailsSectionProps = {
  order: Order;
  /** Is told how far down the page the section begins, to scroll there. */
  setScrollPostoShipment: (offset: number) => void;
};

export function ShipmentDetailsSection({ order, setScrollPostoShipment }: ShipmentDetailsSectionProps) {
  // The header and the rows share this one hasChanges, which keeps their columns aligned.
  const { count, hasChanges, items } = shipmentOf(order);
  return (
    <View onLayout={({ nativeEvent }) => setScrollPostoShipment(nativeEvent.layout.y)} style={styles.section}>
      <SectionName leftText="SHIPMENT DETAILS" isInside />
      {!!count && <Text style={styles.count}>{count}</Text>}
      <ShipmentItemsHeader newSec={hasChanges} />
      {items.map((item, at) => (
        <ShipmentItemRow key={at} item={item} newSec={hasChanges} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8, marginTop: 16, marginHorizontal: 20 },
  count: { ...fonts.IBMPlexSansRegular(12), lineHeight: 17, color: colors.SHERPA_BLUE_FOR_ORDER_SUMMARY },
});
