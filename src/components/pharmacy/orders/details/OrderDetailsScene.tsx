/*
 * Draws the page of one medicine order and wires its buttons to the state and actions that
 * `useOrderDetails` returns. The route's params are reduced to a key, and a change of that key
 * mounts the inner component anew, so nothing local outlives a switch to another order. From there
 * data flows down: the summary, or the failure card in its place, then the extra cards, sheets and
 * popups, which stay outside that choice. What may be open is shared between local flags and the
 * cancellation, returns and rating parts of the hook's result. Actions that change the order go
 * back up through that same hook.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrderCancelComponent } from '@/components/shared/orders/medicines/cancel/OrderCancelComponent';
import { canBeReOrdered } from '@/components/shared/orders/medicines/order';
import { Button } from '@/components/ui/Button';
import { Card } from '@/components/ui/Card';
import { FeedbackPopup } from '@/components/ui/FeedbackPopup';
import { Header } from '@/components/ui/Header';
import { MedicineIcon } from '@/components/ui/icons/MedicineIcon';
import { RetryButtonIcon } from '@/components/ui/icons/RetryButtonIcon';
import { News } from '@/components/ui/News';
import { Spinner } from '@/components/ui/Spinner';
import { colors, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { dateFormatterDDMM } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';
import { ifKnown } from '@/helpers/text';
import { OrderReturnPopups } from '../../returns/entry/OrderReturnPopups';
import { RefundSheets } from '../refunds/RefundSheets';
import { OrderSummaryView } from '../summary/OrderSummaryView';
import { OrderTimeline } from '../tracking/OrderTimeline';
import { awaitsPickup, deliveredAt, keyOf, type OrderDetailsParams } from './model';
import { PrescriptionReUpload } from './PrescriptionReUpload';
import { StorePickupCard } from './StorePickupCard';
import { useOrderDetails } from './useOrderDetails';

/**
 * Used twice for one failure: `News` gets it as the words to say, the card shows it.
 */
const FAILURE = 'Seems like we are having an issue. Please try again.';

/**
 * Stands in for a route without params. `keyOf` finds neither a bill nor a number in it, so such a
 * page ends at the failure card without a retry button.
 */
const noParams: OrderDetailsParams = {};

/** A medicine order: where it is, what it holds and costs, and what can be done about it. */
export function OrderDetailsScene() {
  // The default applies just where `params` is undefined. The React key is made from `keyOf`, not
  // from all the params: `'7'` and `7` both become `{"orderAutoId":7}`, so a route update that
  // merely changes the number's type, or a flag beside it, keeps the mounted page and its state.
  const { params = noParams } = useRoute<RouteProp<{ order: OrderDetailsParams | undefined }>>();
  // A message to the phone opens its order in place of the one that shows.
  return <Details key={JSON.stringify(keyOf(params))} params={params} />;
}

/**
 * Holds everything that belongs to one order. The caller's key ends this instance when another
 * order comes, and with that its sheets close and the cleanup in `useOrderDetails` hands back the
 * old order.
 */
function Details({ params }: { params: OrderDetailsParams }) {
  const page = useOrderDetails(params);
  // `order` is the last one loaded and stays for display during a reload, while `current` is
  // undefined then and during a re-order. The pickup card, the re-order button and the timeline
  // take `current`, so they can't act on an order that is about to change.
  const { order, current, details, cancellation, returns, rating } = page;
  // Not read here; it is passed down with its setter, so the state lives as long as this page does
  // and not just as long as the summary.
  const [scrollIsDone, setScrollIsDone] = useState(true);
  const [isReUploading, setIsReUploading] = useState(false);
  const [areRefundsShown, setAreRefundsShown] = useState(false);
  // Undefined until details have come. The cancel sheet needs both this permission and
  // `cancellation.sheet`, so a reload that withdraws the permission takes an open sheet off the
  // page.
  const cancelling = details?.orderCancellationAllowedDetails;

  // `hasFailed` is false while the first load runs, so the summary is already mounted then and
  // gets undefined details; whatever it is given has to bear that. After a failed reload the known
  // order keeps showing, because failure means that there is no order at all.
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        onPressLeftIcon={page.goBack}
        rightIcon="circleHelp"
        onPressRightIcon={page.openHelp}
      />
      {page.hasFailed ? (
        <LoadFailed onRetry={keyOf(params) && page.reload} />
      ) : (
        <OrderSummaryView
          details={details}
          widgetConfig={page.widgetConfig}
          orderTat={page.orderTat}
          orderTatMessage={page.orderTatMessage}
          delayMsg={details?.delayMessage}
          cashbackDetails={order?.amountBreakUp}
          renderTrackingProgress={() => (
            <OrderTimeline
              order={current}
              orderTat={page.orderTat}
              reUploadPrescription={() => setIsReUploading(true)}
            />
          )}
          cancellationAllowed={cancelling?.cancellationAllowed}
          message={cancelling?.message}
          getCancellationReasonsBuckets={cancellation.start}
          {...returns.summary}
          openRefundStatusModel={() => setAreRefundsShown(true)}
          showRateDeliveryBtn={rating.mayRate}
          openFeedBackModel={rating.open}
          setShowSpinner={page.setIsFetchingInvoice}
          isComesThroughTrackOrder={params.isTrackOrderBtn}
          manageScrolling={{ scrollIsDone, setScrollIsDone }}
        />
      )}
      {current && awaitsPickup(current) && <StorePickupCard order={current} onAlert={page.alertStore} />}
      {current && canBeReOrdered(current) && (
        <View style={styles.bottom}>
          <Button title="RE ORDER" onPress={page.reOrder} />
        </View>
      )}
      {cancelling?.cancellationAllowed && cancellation.sheet && (
        <OrderCancelComponent {...cancellation.sheet} />
      )}
      <OrderReturnPopups {...returns.popups} />
      <RefundSheets
        isVisible={areRefundsShown}
        onClose={() => setAreRefundsShown(false)}
        refunds={order?.medicineOrderRefunds}
        refundNotes={details?.refundNotes}
      />
      <FeedbackPopup
        isVisible={rating.isOpen}
        title="We value your feedback! :)"
        description="How was your overall experience with the following medicine delivery —"
        info={{
          title: `Medicines${ifKnown` — #${order?.orderAutoId}`}`,
          description: ifKnown`Delivered On: ${dateFormatterDDMM((order && deliveredAt(order)) ?? null, 'D MMM YYYY')}`,
          imageComponent: <MedicineIcon />,
        }}
        type="PHARMACY"
        transactionId={String(order?.id)}
        patientId={order?.patient?.id ?? undefined}
        onComplete={rating.thank}
        setShowFeedbackPopup={rating.close}
      />
      <PrescriptionReUpload
        orderAutoId={order?.orderAutoId}
        patientId={order?.patient?.id}
        isOpen={isReUploading}
        onClose={() => setIsReUploading(false)}
      />
      <Spinner visible={page.isBusy} />
    </View>
  );
}

/** A page that was opened without an order has nothing to try again. */
const LoadFailed = ({ onRetry }: { onRetry?: () => void }) => (
  <News role="alert" says={FAILURE}>
    <Card heading="Uh oh.. :(" description={FAILURE} />
    {onRetry && (
      <Touchable
        {...generateTestID('button-retry')}
        accessibilityLabel="Try again"
        onPress={onRetry}
        style={styles.retry}
      >
        <RetryButtonIcon />
      </Touchable>
    )}
  </News>
);

const styles = StyleSheet.create({
  retry: { alignSelf: 'center' },
  bottom: { paddingHorizontal: 60, paddingVertical: 12, backgroundColor: colors.WHITE },
});
