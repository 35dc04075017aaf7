/*
 * Heads the summary with the order's number, an optional shipment line above it and an optional
 * invoice link to the right. The number and the shipment line are worked out from the order alone.
 * The link appears only if a `downloadInvoice` function is passed, so the caller decides whether
 * an invoice can be had.
 */
import { StyleSheet, View } from 'react-native';
import type { Order } from '@/components/shared/orders/medicines/order';
import { DownloadInvoiceIcon } from '@/components/ui/icons/DownloadInvoiceIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { orders } from '@/config/strings/pharmacyOrders';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { Divider } from '../parts/Divider';

type SummaryHeaderProps = { order: Order; downloadInvoice?: () => void };

/**
 * Returns undefined when there is nothing to say, and the header then leaves the line out.
 */
function shipmentText({ orderType, meta }: Order) {
  // A missing or zero value in either field is enough to drop the line. With shipmentNo 2 and
  // totalShipments 3 it reads "Shipment 2 of 3".
  if (orderType === 'UPLOAD_PRESCRIPTION' || !meta?.shipmentNo || !meta.totalShipments) return undefined;
  return `Shipment ${meta.shipmentNo} of ${meta.totalShipments}`;
}

/** The number of the order, and the way to its invoice. */
export function SummaryHeader({ order, downloadInvoice }: SummaryHeaderProps) {
  const { currentStatus, billNumber, orderAutoId } = order;
  // A purchase made in the store is known by its bill number, any other order by its automatic id.
  const number = currentStatus === 'PURCHASED_IN_STORE' ? billNumber : orderAutoId;
  const shipment = shipmentText(order);
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.names}>
          {!!shipment && (
            <Text {...generateTestID('shipment')} style={styles.shipment}>
              {shipment}
            </Text>
          )}
          <Text {...generateTestID('orderNumber')} role="heading" aria-level={1} style={styles.number}>
            {ifKnown` #${number}`}
          </Text>
        </View>
        {downloadInvoice && (
          <Touchable
            {...generateTestID(`button-${orders.download_invoice}`)}
            onPress={downloadInvoice}
            style={styles.invoice}
          >
            <DownloadInvoiceIcon />
            <Text style={styles.link}>{orders.download_invoice}</Text>
          </Touchable>
        )}
      </View>
      <Divider />
    </View>
  );
}

/**
 * `names` takes the free width but needs at least 100, so when less is left beside the invoice
 * link, the link wraps to the next line. There `justifyContent` keeps it on the right; on a shared
 * line `alignItems` sets it level with the number, not with the shipment line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    columnGap: 12,
    marginTop: 16,
    marginHorizontal: 20,
  },
  names: { flex: 1, minWidth: 100, gap: 2 },
  shipment: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  number: { ...fonts.IBMPlexSansMedium(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  invoice: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: 20, color: colors.TANGERINE_YELLOW },
});
