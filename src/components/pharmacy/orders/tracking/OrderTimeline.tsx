/*
 * Turns an order into the list of its progress cards, with a row above that switches between the
 * latest steps and all of them. stepsOf builds the full list from the order and the expected date,
 * and latestOf shortens it while the list is collapsed. The messages, notes and the tracking page
 * are worked out once for the order and handed to every card, which decides by its own step what
 * to show. The look of a card depends on the steps shown, so expanding the list can change it.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { DownArrow } from '@/components/ui/icons/DownArrow';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { showDate } from '@/helpers/dates';
import { getOrderStatusText } from '@/helpers/orderStatus';
import { generateTestID } from '@/helpers/testId';
import { CommonBugFender } from '@/platform/logging';
import type { Order } from '@/components/shared/orders/medicines/order';
import { OrderProgressCard } from '../timeline/OrderProgressCard';
import { messageOf, trackingPageOf } from './messages';
import { isPlanned, latestOf, stepsOf } from './steps';
import { itemsNoteOf, optionNoteOf } from './notes';

type OrderTimelineProps = {
  /**
   * Nothing is drawn while it is absent.
   */
  order?: Order;
  /** When the order is expected to arrive. */
  orderTat?: string | null;
  reUploadPrescription: () => void;
};

/** How far an order has come, and what is still to come. */
export function OrderTimeline({ order, orderTat, reUploadPrescription }: OrderTimelineProps) {
  const navigation = useNavigation<Navigation>();
  const [isExpanded, setIsExpanded] = useState(false);
  // This return must stay below the hooks, as React needs them to run in the same order on every
  // render.
  if (!order) return null;

  const all = stepsOf(order, orderTat);
  const steps = isExpanded ? all : latestOf(all);
  // An order on hold shows its message at this step, too, because the hold itself need not be
  // among the steps. With ORDER_PLACED, ORDER_VERIFIED and a planned delivery, that is
  // ORDER_VERIFIED.
  const lastDone = steps.findLast((step) => !isPlanned(step));
  const isOnHold = order.currentStatus === 'ON_HOLD';
  const trackingPage = trackingPageOf(order);
  // The address is split off since the cards take a handler instead; an order without a message
  // leaves both empty.
  const { address, ...message } = messageOf(order) ?? {};
  // Passed on only when there is an address, so the empty string merely satisfies the type. A
  // failure to open is logged and not shown to the user.
  const openAddress = () =>
    void Linking.openURL(address ?? '').catch((error: unknown) =>
      CommonBugFender(`${AppRoutes.OrderDetailsScene}_getOrderDescription`, error),
    );
  // Reachable only with a tracking page: whenShowStatus is false without one, and the card then
  // leaves out the courier link.
  const openTrackingPage = () =>
    navigation.navigate(AppRoutes.CommonWebView, { url: trackingPage, isGoBack: true });
  // An empty note switches the item message off on all cards.
  const itemsNote = itemsNoteOf(order);

  return (
    <View style={styles.timeline}>
      <HistoryRow
        isDelivered={order.currentStatus === 'DELIVERED'}
        isExpanded={isExpanded}
        onToggle={all.length > 3 ? () => setIsExpanded(!isExpanded) : undefined}
      />
      {steps.map((step, at) => {
        // A missing date becomes null because dayjs would read undefined as now and date the step
        // today.
        const date = dayjs(step.statusDate || null);
        // The cards get the shown steps, not the full list, so that the last visible one ends the
        // line with "NOT_EXIST" and repeated titles are compared among visible steps. Status and
        // current status are both turned into titles, as lookOf compares them with each other.
        return (
          <OrderProgressCard
            key={`${step.orderStatus} ${step.statusDate}`}
            allStatusesList={steps}
            status={getOrderStatusText(step.orderStatus)}
            currentStatus={getOrderStatusText(order.currentStatus)}
            isStatusDone={!isPlanned(step)}
            date={showDate(date, 'D MMMM, YYYY')}
            time={showDate(date, 'hh:mm A')}
            statusDate={step.statusDate}
            nextItemStatus={at === steps.length - 1 ? 'NOT_EXIST' : undefined}
            showCurrentStatusDesc={
              step.orderStatus === order.currentStatus ||
              (isOnHold && step.orderStatus === lastDone?.orderStatus)
            }
            getOrderDescription={{ ...message, onPress: address ? openAddress : undefined }}
            whenShowStatus={() => Boolean(trackingPage)}
            renderCourierTrackingCta={() => <CourierLink onPress={openTrackingPage} />}
            showReUploadPrescription={isOnHold && Boolean(order.meta?.reUploadPresc)}
            reUploadPrescription={reUploadPrescription}
            orderType={order.orderType}
            showNewItemsDescription={Boolean(itemsNote)}
            newItemsDescription={{ description: itemsNote }}
            msgForDoneStatus={optionNoteOf(order, step)}
          />
        );
      })}
    </View>
  );
}

/**
 * onToggle is absent for three steps or fewer, where there is too little to fold away.
 */
type HistoryRowProps = { isDelivered: boolean; isExpanded: boolean; onToggle?: () => void };

/** A tap anywhere on the row shows all steps, or the latest alone again. */
function HistoryRow({ isDelivered, isExpanded, onToggle }: HistoryRowProps) {
  const delivered = isDelivered && <Text style={styles.delivered}>Shipment Delivered</Text>;
  // Without a toggle the row is a plain view, so it is not announced as something to press, yet it
  // keeps its margin above the first step.
  if (!onToggle) return <View style={styles.history}>{delivered}</View>;
  return (
    <Touchable
      {...generateTestID('button-deliveryHistory')}
      aria-expanded={isExpanded}
      onPress={onToggle}
      style={styles.history}
    >
      {delivered}
      <View style={styles.toggle}>
        <Text style={styles.view}>View Delivery History</Text>
        <DownArrow style={isExpanded && styles.upsideDown} />
      </View>
    </Touchable>
  );
}

/**
 * The card draws this link only at the latest step of its title, while the order is under way and
 * has a message.
 */
const CourierLink = ({ onPress }: { onPress: () => void }) => (
  <TextButton
    title="TRACK COURIER STATUS"
    testID="trackCourier"
    role="link"
    onPress={onPress}
    style={styles.courier}
  />
);

/**
 * The delivered text takes the free width and pushes the toggle to the right; with large text the
 * row wraps instead of cutting either off. The arrow points up while the list is expanded.
 */
const styles = StyleSheet.create({
  timeline: { paddingHorizontal: 20, paddingTop: 16 },
  history: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 12,
    marginBottom: 16,
  },
  delivered: { ...fonts.IBMPlexSansSemiBold(14), flex: 1, minWidth: 75, color: colors.SHERPA_BLUE },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  view: { ...fonts.IBMPlexSansMedium(13), color: colors.SHERPA_BLUE },
  upsideDown: { transform: [{ rotate: '180deg' }] },
  courier: { alignSelf: 'flex-start', paddingVertical: 4 },
});
