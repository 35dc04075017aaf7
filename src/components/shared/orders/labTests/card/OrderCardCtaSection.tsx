/*
 * Builds the row of links at the foot of an order's card. Each link but the last needs both its
 * offer and its handler, and a press calls that handler with the order. The links are made before
 * the layout, because the alignment of the row and the divider depend on which of them exist.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import type { OrderCardActions } from './actions';
import type { CardOffers, ShownOrder } from './model';

type OrderCardCtaSectionProps = {
  order: ShownOrder;
  offers: CardOffers;
  isHelp?: boolean;
  actions: OrderCardActions;
};

/** What can be done about the order, as links; the last leads to all that is known of it. */
export function OrderCardCtaSection({ order, offers, isHelp, actions }: OrderCardCtaSectionProps) {
  // Returns undefined without a handler, which React draws as nothing and the checks below count
  // as absent.
  const link = (title: string, act?: (order: ShownOrder) => void) =>
    act && (
      <Touchable
        {...generateTestID(title)}
        accessibilityLabel={`${title}${ifKnown`, order ${order.displayId}`}`}
        onPress={() => act(order)}
      >
        <Text style={styles.link}>{title}</Text>
      </Touchable>
    );
  const change =
    offers.rescheduleOrCancel && link(diagnosticsOrders.rescheduleCancelCta, actions.onPressReschedule);
  const reorder = offers.reorder && link(diagnosticsOrders.reorder, actions.onPressReorder);
  const refund = offers.refund && link(diagnosticsOrders.refundCta, actions.onPressRequestRefund);
  const resample = offers.resample && link(diagnosticsOrders.resampleCta, actions.onPressRequestResample);
  // With `space-between` a lone child would sit at the start of the row; `alone` moves the last
  // link to the end instead.
  const isAlone = !change && !reorder && !refund && !resample;
  // Refund and resample share one box, so the wrapping row treats them as a single entry, and the
  // divider appears only between two links. The last link depends on no offer: `isHelp` changes
  // its title, while the handler stays the same.
  return (
    <View style={[styles.row, isAlone && styles.alone]}>
      {change}
      {reorder}
      {(refund || resample) && (
        <View style={styles.pair}>
          {refund}
          {refund && resample && <Text style={styles.link}> | </Text>}
          {resample}
        </View>
      )}
      {link(
        isHelp ? diagnosticsOrders.helpCta : diagnosticsOrders.viewDetailsCta,
        actions.onPressViewDetails,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, rowGap: 10 },
  alone: { justifyContent: 'flex-end' },
  pair: { flexDirection: 'row' },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.APP_YELLOW },
});
