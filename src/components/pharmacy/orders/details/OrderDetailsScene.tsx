import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrderCancelComponent } from '@/components/shared/orders/medicines/cancel/OrderCancelComponent';
import { canBeReOrdered } from '@/components/shared/orders/medicines/order';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { Button } from '@/components/ui/Button';
import { FeedbackPopup } from '@/components/ui/FeedbackPopup';
import { FailureCard } from '@/components/ui/FailureCard';
import { Header } from '@/components/ui/Header';
import { MedicineIcon } from '@/components/ui/icons/MedicineIcon';
import { Spinner } from '@/components/ui/Spinner';
import { colors, viewStyles } from '@/components/ui/theme';
import { dateFormatterDDMM } from '@/helpers/dates';
import { OrderReturnPopups } from '../../returns/entry/OrderReturnPopups';
import { RefundSheets } from '../refunds/RefundSheets';
import { OrderSummaryView } from '../summary/OrderSummaryView';
import { OrderTimeline } from '../tracking/OrderTimeline';
import { awaitsPickup, deliveredAt, keyOf, type OrderDetailsParams } from './model';
import { PrescriptionReUpload } from './PrescriptionReUpload';
import { StorePickupBar, StorePickupNote } from './StorePickupCard';
import { useOrderDetails } from './useOrderDetails';

const FAILURE = 'Seems like we are having an issue. Please try again.';

const noParams: OrderDetailsParams = {};

/** A medicine order: where it is, what it holds and costs, and what can be done about it. */
export function OrderDetailsScene() {
  const { params = noParams } = useRoute<RouteProp<{ order: OrderDetailsParams | undefined }>>();
  // A message to the phone opens its order in place of the one that shows.
  return <Details key={JSON.stringify(keyOf(params))} params={params} />;
}

function Details({ params }: { params: OrderDetailsParams }) {
  const page = useOrderDetails(params);
  const { order, current, details, cancellation, returns, rating } = page;
  const [scrollIsDone, setScrollIsDone] = useState(true);
  const [isReUploading, setIsReUploading] = useState(false);
  const [areRefundsShown, setAreRefundsShown] = useState(false);
  const cancelling = details?.orderCancellationAllowedDetails;

  return (
    <View style={viewStyles.container}>
      <Header
        title="ORDER DETAILS"
        leftIcon="backArrow"
        onPressLeftIcon={page.goBack}
        rightIcon="circleHelp"
        onPressRightIcon={page.openHelp}
      />
      <ForPatient patientIds={[order?.patient?.id]} style={styles.patient} />
      {page.hasFailed ? (
        <FailureCard heading="Uh oh.. :(" text={FAILURE} onPress={keyOf(params) && page.reload} />
      ) : (
        <OrderSummaryView
          details={details}
          widgetConfig={page.widgetConfig}
          orderTat={page.orderTat}
          orderTatMessage={page.orderTatMessage}
          delayMsg={details?.delayMessage}
          cashbackDetails={order?.amountBreakUp}
          renderTrackingProgress={() => (
            <>
              <OrderTimeline
                order={current}
                orderTat={page.orderTat}
                reUploadPrescription={() => setIsReUploading(true)}
              />
              {current && awaitsPickup(current) && <StorePickupNote order={current} />}
            </>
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
      {current && awaitsPickup(current) && <StorePickupBar order={current} onAlert={page.alertStore} />}
      {current && canBeReOrdered(current) && (
        <View style={styles.bottom}>
          <Button title="RE-ORDER" onPress={page.reOrder} />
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
          title: `Medicines — #${order?.orderAutoId}`,
          description: `Delivered On: ${dateFormatterDDMM(order && deliveredAt(order), 'D MMM YYYY')}`,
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
const styles = StyleSheet.create({
  patient: { marginHorizontal: 20, marginVertical: 8 },
  bottom: { paddingHorizontal: 60, paddingVertical: 12, backgroundColor: colors.WHITE },
});
