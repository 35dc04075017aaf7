/*
 * Lays out the whole body of an order's card, from its number and status down to its links. What
 * appears is settled by `offers`, worked out beforehand, together with the order's own data; this
 * component holds no state. Presses leave through `actions`, mostly with the order as argument.
 * The parts about slot, patient and payment and the row of links are separate components that get
 * the same order, offers and actions.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { DIAGNOSTIC_ORDER_FAILED_STATUS } from '@/config/tables/labTestStatuses';
import { ifKnown } from '@/helpers/text';
import { shownItems } from '../order';
import { OrderStatusBadge } from '../OrderStatusBadge';
import { PreparationNote } from '../PreparationNote';
import type { OrderCardActions } from './actions';
import { bookedOn, preparationsOf, type CardOffers, type ShownOrder } from './model';
import { OrderCardBottomSection } from './OrderCardBottomSection';
import { OrderCardCtaSection } from './OrderCardCtaSection';
import { OrderCardItems, Bullet } from './OrderCardItems';

type OrderCardBodyProps = {
  order: ShownOrder;
  offers: CardOffers;
  /**
   * Passed on untouched to the row of links, where it changes the title of the last one.
   */
  isHelp?: boolean;
  actions: OrderCardActions;
};

export function OrderCardBody({ order, offers, isHelp, actions }: OrderCardBodyProps) {
  const { displayId, orderStatus } = order;
  // Both handlers may be missing. A button needs its offer and its handler, so a page can leave
  // out an action by not passing the handler.
  const { onPressAddTest, onPressViewReport } = actions;
  const items = shownItems(order.diagnosticOrderLineItems);
  // The chain stops at the first falsy value, so the result may be `false`, null or undefined as
  // well as the list; hence the `!!` before it is drawn.
  const prescriptions = offers.isLead && order.isNonCartOrder && order.prescriptionItemsObj?.prescriptions;
  // The '' only keeps "undefined" out of the string: without a `displayId` the line is not drawn.
  const number = `${diagnosticsOrders.orderId} ${displayId ?? ''}`;
  const booked = `${diagnosticsOrders.bookedOn} ${bookedOn(order)}`;
  // The report button sits inside the box of tests, so an order with no shown items has neither.
  // Prescriptions are keyed by index because an entry may be null, while preparations are keyed by
  // their text, which therefore has to differ from one to the next. An order with a failed status
  // loses the section on slot, patient and payment but can keep its links; a lead has no links but
  // can keep that section.
  return (
    <View style={styles.body}>
      <View style={styles.row}>
        <View style={styles.head}>
          {!!displayId && <Text style={styles.number}>{number}</Text>}
          <Text style={styles.booked}>{booked}</Text>
        </View>
        <OrderStatusBadge titleText={orderStatus} />
      </View>
      <View style={[styles.row, styles.level]}>
        <Text style={styles.heading}>{diagnosticsOrders.testsBooked}</Text>
        {offers.moreTests && onPressAddTest && (
          <TextButton
            title={diagnosticsOrders.addTest}
            testID="addTests"
            accessibilityLabel={`${diagnosticsOrders.addTest}${ifKnown` to order ${displayId}`}`}
            onPress={() => onPressAddTest(order)}
          />
        )}
      </View>
      {items.length > 0 && (
        <View style={styles.box}>
          <OrderCardItems items={items} />
          {offers.report && onPressViewReport && (
            <Button
              title={diagnosticsOrders.viewReport}
              accessibilityLabel={`${diagnosticsOrders.viewReport}${ifKnown` of order ${displayId}`}`}
              onPress={() => onPressViewReport(order)}
              style={styles.report}
            />
          )}
        </View>
      )}
      {!!prescriptions && (
        <View style={styles.box}>
          {prescriptions.map((prescription, index) => (
            <Bullet key={index}>
              <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
                {prescription?.prescriptionName}
              </Text>
            </Bullet>
          ))}
        </View>
      )}
      {preparationsOf(order).map((text) => (
        <PreparationNote key={text} advice={text} />
      ))}
      {!DIAGNOSTIC_ORDER_FAILED_STATUS.includes(orderStatus ?? '') && (
        <OrderCardBottomSection order={order} offers={offers} actions={actions} />
      )}
      {!offers.isLead && (
        <OrderCardCtaSection order={order} offers={offers} isHelp={isHelp} actions={actions} />
      )}
    </View>
  );
}

/**
 * `head` starts from a width of 110 and grows. If that and the badge do not fit on one line,
 * `flexWrap` moves the badge down. `level` comes after `row` in its array, so it overrides
 * `alignItems` and centres the heading with its button.
 */
const styles = StyleSheet.create({
  body: { gap: 12, padding: 16 },
  // On an enlarged page the status moves below the number.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 6,
  },
  level: { alignItems: 'center' },
  head: { flexGrow: 1, flexShrink: 1, flexBasis: 110, gap: 2 },
  number: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  booked: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.BLUE_BAYOUX },
  heading: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 18, color: colors.SHERPA_BLUE },
  box: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: colors.CARD_BG },
  name: { ...fonts.IBMPlexSansMedium(13), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  report: { marginTop: 4 },
});
