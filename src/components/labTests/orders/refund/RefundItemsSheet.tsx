/*
 * Lists the refunded tests with their prices in a sheet at the bottom of the window, with the
 * total below. The list scrolls by itself between the two separators, so the heading, the cross
 * and the total stay in view however many tests there are.
 */
import { StyleSheet, View } from 'react-native';
import { CrossNew } from '@/components/ui/icons/CrossNew';
import { Overlay } from '@/components/ui/Overlay';
import { ScrollView } from '@/components/ui/ScrollView';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { diagnosticsRefundResample as texts } from '@/config/strings/labTestOrders';
import { exactRupees, spacedExactRupees } from '@/helpers/money';
import { generateTestID } from '@/helpers/testId';
import type { Refund } from './model';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { ifKnown } from '@/helpers/text';

/**
 * The sheet keeps no state: the parent decides when it is shown, and both the cross and the
 * overlay report through onClose.
 */
type RefundItemsSheetProps = { refund: Refund; onClose: () => void };

/** What comes back for each test. */
export function RefundItemsSheet({ refund, onClose }: RefundItemsSheetProps) {
  const { bottom } = useWindowEdges();
  // The total is the amount of the refund and is not added up again here, so it agrees with the
  // sum that the form requests.
  const { items, amount } = refund;
  // The index serves as the key because the same test may occur twice and the rows are neither
  // reordered nor edited. The extra room at the end of the list starts with the eleventh item; ten
  // items still get none. Row prices and the total use different formatters: 153 reads "₹153.00"
  // in a row and "₹ 153.00" in the total.
  return (
    <Overlay
      darkness={0.6}
      name={texts.refundDetails}
      onClose={onClose}
      ignoresTaps
      animationType="slide"
      style={styles.layer}
    >
      <View style={[styles.sheet, { paddingBottom: 8 + bottom }]}>
        <View style={styles.row}>
          <Text role="heading" aria-level={2} style={styles.heading}>
            {texts.refundDetails}
          </Text>
          <Touchable {...generateTestID('button-cross')} accessibilityLabel="Close" onPress={onClose}>
            <CrossNew />
          </Touchable>
        </View>
        <Separator />
        <ScrollView style={styles.list} contentContainerStyle={items.length > 10 && styles.long}>
          {items.map(({ itemName, effectiveAmountPaid }, index) => (
            <View key={index} style={styles.row}>
              <Text style={styles.text}>{ifKnown`• ${itemName}`}</Text>
              <Text style={styles.price}>{exactRupees(effectiveAmountPaid)}</Text>
            </View>
          ))}
        </ScrollView>
        <Separator />
        <View style={styles.row}>
          <Text style={styles.heading}>{common.totalText}</Text>
          <Text style={[styles.heading, styles.total]}>{spacedExactRupees(amount)}</Text>
        </View>
      </View>
    </Overlay>
  );
}

/**
 * The sheet grows with its content up to 70% of the layer. Beyond that the list gives way, since
 * it may shrink but not grow, and begins to scroll. A long test name wraps within its row, and the
 * total refuses to shrink, so its figure is not squeezed by the label.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: {
    ...viewStyles.sheet,
    maxHeight: '70%',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  heading: { ...fonts.IBMPlexSansSemiBold(15), flexShrink: 1, lineHeight: 22, color: colors.SHERPA_BLUE },
  total: { flexShrink: 0 },
  list: { flexGrow: 0, flexShrink: 1 },
  long: { paddingBottom: 30 },
  text: { ...fonts.IBMPlexSansRegular(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  price: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, color: colors.SHERPA_BLUE },
});
