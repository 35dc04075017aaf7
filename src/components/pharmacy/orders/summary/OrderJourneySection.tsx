/*
 * Renders the tracking progress, then whatever the user may do next: cancel, read why cancelling
 * is refused, or handle a return. Cancelling needs the agreement of two sources, the order itself
 * through isCancellable and the `cancellationAllowed` flag. The callbacks for each action come in
 * with the steps, so nothing is fetched or stored here. The order may be missing, in which case
 * the progress still shows.
 */
import { StyleSheet, View } from 'react-native';
import type { Order } from '@/components/shared/orders/medicines/order';
import type { OrderSteps } from '@/components/shared/orders/medicines/types';
import { ChevronBottomIcon } from '@/components/ui/icons/ChevronBottomIcon';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { orders } from '@/config/strings/pharmacyOrders';
import { isOrder } from '@/helpers/orderStatus';
import { generateTestID } from '@/helpers/testId';
import { Divider } from '../parts/Divider';

/** Prescriptions are read first: until then there is no order to cancel. */
export function isCancellable({ currentStatus, orderType, medicineOrdersStatus }: Order) {
  // An order without a status counts as not cancellable, so the button stays away until the status
  // is known.
  if (!currentStatus || isOrder('uncancellable', currentStatus)) return false;
  // A CART_ORDER passes at once. An UPLOAD_PRESCRIPTION passes only if its history holds
  // PRESCRIPTION_VERIFIED; with no history, `some` is skipped and `!!` turns undefined into false.
  return (
    orderType !== 'UPLOAD_PRESCRIPTION' ||
    !!medicineOrdersStatus?.some(({ orderStatus }) => orderStatus === 'PRESCRIPTION_VERIFIED')
  );
}

type OrderJourneySectionProps = OrderSteps & { order?: Order | null };

/** How far the order has come, and what its user can do about it. */
export function OrderJourneySection({ order, ...steps }: OrderJourneySectionProps) {
  // The message counts as a refusal only while cancelling is not allowed. An empty message becomes
  // undefined and draws no box.
  const refusal = (!steps.cancellationAllowed && steps.message) || undefined;
  // The divider below fills the gap when there is neither a button nor a refusal. Further down, a
  // return already raised takes precedence over the offer to request one.
  const canCancel = !!order && isCancellable(order) && !!steps.cancellationAllowed;
  return (
    <View>
      {steps.renderTrackingProgress()}
      {canCancel && (
        <Touchable
          {...generateTestID(`button-${orders.request_cancellation}`)}
          onPress={steps.getCancellationReasonsBuckets}
          style={[styles.band, styles.cancellation]}
        >
          <Text style={styles.link}>{orders.request_cancellation}</Text>
          <ChevronBottomIcon style={styles.chevron} />
        </Touchable>
      )}
      {!canCancel && !refusal && !!order?.currentStatus && <Divider />}
      {!!refusal && <Text style={styles.refusal}>{refusal}</Text>}
      {steps.returnRequestRaised ? (
        <View style={styles.band}>
          <Link title={orders.view_return_request} onPress={steps.onViewReturnRequestPress} />
        </View>
      ) : (
        steps.showReturnRequest && (
          <View style={styles.band}>
            <Text style={styles.text}>{`${orders.facing_any_issue} `}</Text>
            <Link title={orders.request_return} onPress={steps.onReturnPress} />
          </View>
        )
      )}
    </View>
  );
}

/**
 * Shared by both return branches; the test ID is built from the title, so changing the wording
 * changes the ID.
 */
const Link = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable {...generateTestID(`button-${title}`)} onPress={onPress}>
    <Text style={styles.link}>{title}</Text>
  </Touchable>
);

/**
 * The icon points down, and a turn of 270 degrees clockwise makes it point right.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginTop: 10,
    paddingVertical: 12,
    paddingHorizontal: 20,
    backgroundColor: colors.OFF_WHITE,
  },
  cancellation: { columnGap: 6, justifyContent: 'space-between' },
  chevron: { transform: [{ rotate: '270deg' }] },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  link: { ...fonts.IBMPlexSansSemiBold(13), lineHeight: 20, color: colors.TANGERINE_YELLOW },
  refusal: {
    ...fonts.IBMPlexSansRegular(12),
    marginTop: 10,
    marginHorizontal: 20,
    padding: 12,
    borderRadius: 5,
    lineHeight: 18,
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.OFF_WHITE,
  },
});
