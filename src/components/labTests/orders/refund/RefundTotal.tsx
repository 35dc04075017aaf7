/*
 * Shows the order number and the total that will be refunded, with a link that opens a sheet of
 * the refund's items. The parent supplies the figures; the one thing kept here is whether the
 * sheet is open. The link sets that flag and the sheet clears it through onClose.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import { SectionName } from '@/components/ui/SectionName';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsRefundResample as texts } from '@/config/strings/labTestOrders';
import { generateTestID } from '@/helpers/testId';
import type { Refund } from './model';
import { RefundItemsSheet } from './RefundItemsSheet';

/**
 * The id takes its type from OrderDetails, so a change there reaches this component without a
 * second edit.
 */
type RefundTotalProps = { displayId: OrderDetails['displayId']; refund: Refund };

/** Which order it is about, and how much of it comes back. */
export function RefundTotal({ displayId, refund }: RefundTotalProps) {
  // The sheet is mounted while this is true and unmounted when it closes, so whatever state it
  // holds itself starts afresh at the next opening.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <View style={styles.order}>
        <SectionName leftText={texts.orderDetails} isInside />
        <Text testID="orderId" style={styles.card}>
          {texts.orderId}
          {displayId}
        </Text>
      </View>
      <Separator />
      <View style={styles.total}>
        <Text style={styles.label}>{texts.totalRefundAmount}</Text>
        <Touchable {...generateTestID(`button-${texts.viewDetails}`)} onPress={() => setIsOpen(true)}>
          <Text style={styles.link}>{texts.viewDetails}</Text>
        </Touchable>
        <Text style={[styles.label, styles.amount]}>{`₹ ${refund.amount}`}</Text>
      </View>
      {isOpen && <RefundItemsSheet refund={refund} onClose={() => setIsOpen(false)} />}
    </>
  );
}

/**
 * The automatic left margin on amount takes up the free width and pushes the sum to the right
 * edge. With flexWrap, a long label or a large font moves parts to a new line instead of cutting
 * them off.
 */
const styles = StyleSheet.create({
  order: { gap: 10, paddingHorizontal: 20, paddingTop: 16, paddingBottom: 20 },
  card: {
    ...viewStyles.cardViewStyle,
    ...fonts.IBMPlexSansMedium(14),
    padding: 16,
    lineHeight: 20,
    color: colors.SHERPA_BLUE,
  },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingVertical: 16,
  },
  label: { ...fonts.IBMPlexSansSemiBold(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansBold(12), lineHeight: 20, color: colors.APP_YELLOW },
  amount: { marginLeft: 'auto' },
});
