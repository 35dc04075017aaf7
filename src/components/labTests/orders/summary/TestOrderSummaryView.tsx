/*
 * Lays out an order as a page, from the invoice link down to the way it was paid. The order and
 * the membership bought with it go through chargesOf and paymentOf, and the results feed the head,
 * the savings, the totals and the payment mode. The order status decides whether the invoice, the
 * report button, the passport part and the savings appear. The component holds no state of its
 * own: actions go out through callbacks, and changes come back as new orderDetails.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { shownItems, type OrderDetails } from '@/components/shared/orders/labTests/order';
import { DownloadOrange } from '@/components/ui/icons/DownloadOrange';
import { SectionName } from '@/components/ui/SectionName';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsOrvana } from '@/config/strings/labTestCart';
import { diagnosticsRefundResample } from '@/config/strings/labTestOrders';
import { diagnostics } from '@/config/strings/labTests';
import {
  DIAGNOSTIC_FAILURE_STATUS_ARRAY,
  DIAGNOSTIC_ORDER_CANCELLED_STATUS,
  DIAGNOSTIC_REPORT_GENERATED_STATUS_ARRAY,
  DIAGNOSTIC_SAMPLE_SUBMITTED_STATUS_ARRAY,
} from '@/config/tables/labTestStatuses';
import { formatAddressForApi } from '@/helpers/address';
import { DiagnosticOrderSummaryViewed } from '@/helpers/analytics/labTests/orders';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { OrvanaPurchase } from '../membership/OrvanaPurchase';
import { ChargesCard } from './ChargesCard';
import { chargesOf, collectionChargesOf, paymentOf, rejectedItemsOf, type Plan } from './model';
import { PassportSection } from './PassportSection';
import { PaymentMode } from './PaymentMode';
import { Section } from './Section';
import { SummaryHead } from './SummaryHead';
import { TestOrderItemsCard } from './TestOrderItemsCard';
import { TotalCharges } from './TotalCharges';

type TestOrderSummaryViewProps = {
  orderDetails: OrderDetails;
  /** A membership that was paid together with the order. */
  subscriptionDetails?: Plan;
  /**
   * Together with refund, this decides whether the matching link is shown below the items; the
   * caller works out both.
   */
  resample: boolean;
  refund: boolean;
  /**
   * Handed to PassportSection as onChanged, since the order belongs to the parent and cannot be
   * updated here.
   */
  refreshOrderDetails: () => void;
  onPressDownloadInvoice: () => void;
  onPressViewReport: () => void;
  /** Opens the benefits of the membership. */
  onPressViewAll: () => void;
  onPressRefundRequest: () => void;
  onPressResampleRequest: () => void;
};

/** An order as a bill. */
export function TestOrderSummaryView(props: TestOrderSummaryViewProps) {
  const { orderDetails: order, subscriptionDetails: plan } = props;
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  // This and paymentOf must get the same order and plan; otherwise the membership could be counted
  // in the total but not in the amount paid, or the other way round.
  const charges = chargesOf(order, plan);
  const payment = paymentOf(order, plan);
  const status = order.orderStatus ?? '';
  const isReported = DIAGNOSTIC_REPORT_GENERATED_STATUS_ARRAY.includes(status);
  // Both conditions are needed: the status has to be far enough along, and the order must carry an
  // invoice URL.
  const hasInvoice =
    (isReported || DIAGNOSTIC_SAMPLE_SUBMITTED_STATUS_ARRAY.includes(status)) && Boolean(order.invoiceURL);
  // The same filter as in chargesOf, so the items listed are the ones the totals are made of.
  const items = shownItems(order.diagnosticOrderLineItems);
  // Items with an editOrderID are treated as added to the order later. With none of them, neither
  // charges card is shown; if all items have one, only the card of current charges is. The
  // collection charges go on the card of earlier items and the other card gets 0, so they are not
  // shown twice.
  const added = items.filter(({ editOrderID }) => editOrderID);
  const bookedFirst = items.filter(({ editOrderID }) => !editOrderID);
  const address = order.patientAddressObj && formatAddressForApi(order.patientAddressObj);
  // Stays falsy when the gender is missing, and filter(Boolean) then drops it from the heading
  // without leaving a double space.
  const salutation = order.patientObj?.gender && (order.patientObj.gender === 'MALE' ? 'Mr.' : 'Ms.');
  // The patient named in the order comes first, because the currently selected patient may be
  // somebody else; an empty name falls back too.
  const firstName = order.patientObj?.firstName || patient?.firstName;
  const isInVain = [...DIAGNOSTIC_ORDER_CANCELLED_STATUS, ...DIAGNOSTIC_FAILURE_STATUS_ARRAY].includes(
    status,
  );
  // Nobody has saved anything with an order that does not take place, or with a free second sample.
  const hasSavings = !isInVain && charges.total > 0;
  // Rounded to whole rupees before the checks below: 49.6 becomes 50, and 0.4 becomes 0 and so
  // does not bring up the membership heading by itself.
  const cashback = hasSavings ? Math.round(order.totalOrvanaCashback ?? 0) : 0;
  const orvanaSavings = hasSavings ? charges.orvanaDiscount : 0;
  // A membership bought with the order is enough for the heading; an existing member also needs
  // some cashback or savings on this order.
  const hasMembership = Boolean(plan) || (isMember && (cashback !== 0 || orvanaSavings !== 0));

  // As an effect event, this reads the values of the latest render although the effect below does
  // not list them as dependencies.
  const tellView = useEffectEvent(() =>
    DiagnosticOrderSummaryViewed({
      patient,
      isMember,
      amount: charges.totalMrp,
      orderId: order.displayId,
      orderStatus: order.orderStatus,
    }),
  );
  // The empty list ties the event to mounting, so a refreshed order does not report another view.
  useEffect(() => tellView(), []);

  return (
    <View style={styles.page}>
      {hasInvoice && <InvoiceLink onPress={props.onPressDownloadInvoice} />}
      <SummaryHead order={order} total={charges.total} />
      {!DIAGNOSTIC_FAILURE_STATUS_ARRAY.includes(status) && (
        <PassportSection order={order} onChanged={props.refreshOrderDetails} />
      )}
      {!!address && (
        <Section title={nameFormater(diagnostics.homeVisitText, 'title') ?? ''}>
          <Text style={styles.text}>{address}</Text>
        </Section>
      )}
      <SectionName
        leftText={[diagnosticsRefundResample.testFor, salutation, firstName].filter(Boolean).join(' ')}
        isInside
      />
      <TestOrderItemsCard
        orderLineItems={items}
        rejectedItems={rejectedItemsOf(order)}
        showViewReport={isReported}
        showRefund={props.refund}
        showResample={props.resample}
        onPressViewReport={props.onPressViewReport}
        onPressRefundRequest={props.onPressRefundRequest}
        onPressResampleRequest={props.onPressResampleRequest}
      />
      {added.length > 0 && bookedFirst.length > 0 && (
        <ChargesCard
          title={diagnostics.previousCharges}
          items={bookedFirst}
          collectionCharges={collectionChargesOf(order)}
        />
      )}
      {added.length > 0 && (
        <ChargesCard title={diagnostics.currentCharges} items={added} collectionCharges={0} />
      )}
      {hasMembership && <SectionName leftText={diagnosticsOrvana.orvanaMembership} isInside />}
      <OrvanaPurchase
        cartSavings={0}
        subscriptionInfo={plan}
        orvanaSavings={orvanaSavings}
        orvanaCashback={cashback}
        onPressBenefits={props.onPressViewAll}
      />
      <TotalCharges charges={charges} />
      {payment && <PaymentMode payment={payment} />}
    </View>
  );
}

/**
 * The hitSlop widens the touch area by 8 on each side without moving the layout around this small
 * link.
 */
const InvoiceLink = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    {...generateTestID(`button-${diagnostics.downloadInvoiceCTA}`)}
    accessibilityLabel={diagnostics.downloadInvoiceCTA}
    hitSlop={8}
    onPress={onPress}
    style={styles.invoice}
  >
    <Text style={styles.link}>{diagnostics.downloadInvoiceCTA}</Text>
    <DownloadOrange style={styles.icon} />
  </Touchable>
);

/**
 * The page spaces its parts with gap, so a part that is left out leaves no empty space behind.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 20, paddingTop: 16, paddingBottom: 40 },
  text: { ...fonts.IBMPlexSansRegular(13), lineHeight: 19, color: colors.SHERPA_BLUE },
  invoice: { flexDirection: 'row', alignSelf: 'flex-end', alignItems: 'center', gap: 6 },
  link: { ...fonts.IBMPlexSansBold(13), lineHeight: 20, color: colors.APP_YELLOW },
  icon: { width: 18, height: 18 },
});
