/*
 * Builds a section for each widget id and renders those the configuration enables, in the sequence
 * that shownWidgets returns. The order and the enabled list feed both the arrival estimate and
 * that choice. The header stands outside this scheme and shows whenever there is an order.
 * Scrolling is shared: ShipmentDetailsSection reports its position through `setOffset`, and
 * useShipmentScroll holds the ref of the ScrollView.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { OrderSummaryProps } from '@/components/shared/orders/medicines/types';
import { ScrollView } from '@/components/ui/ScrollView';
import { OrderSummaryText } from '@/config/strings/pharmacyOrders';
import { OrderAddressSection } from '../bill/OrderAddressSection';
import { OrderPrescriptionsSection } from '../bill/OrderPrescriptionsSection';
import { PayNowCard } from '../bill/PayNowCard';
import { ShipmentDetailsSection } from '../bill/ShipmentDetailsSection';
import { Divider } from '../parts/Divider';
import { ArrivalSection } from './ArrivalSection';
import { ChatWithUsSection } from './ChatWithUsSection';
import { DeliveryExecutiveSection } from './DeliveryExecutiveSection';
import { arrivalOf } from './estimate';
import { NotDeliveredSection } from './NotDeliveredSection';
import { OrderDelayNotice } from './OrderDelayNotice';
import { OrderJourneySection } from './OrderJourneySection';
import { PaymentGroup } from './PaymentGroup';
import { SummaryHeader } from './SummaryHeader';
import { useInvoice } from './useInvoice';
import { useShipmentScroll } from './useShipmentScroll';
import { getEnabledWidgets, shownWidgets } from './widgets';

/** What there is to know of an order. The back end chooses what of it shows, and in which sequence. */
export function OrderSummaryView(props: OrderSummaryProps) {
  const order = props.details?.medicineOrderDetails;
  // Both hooks run before any check on the order, because hooks must be called in the same
  // sequence on every render; useInvoice therefore has to accept an undefined order.
  const downloadInvoice = useInvoice(order, props.setShowSpinner);
  const { scroller, setOffset } = useShipmentScroll(props);
  const enabled = getEnabledWidgets(props.widgetConfig);
  const arrival = order && arrivalOf(order, props, enabled);

  // Built apart from the map because it is needed with and without an order.
  const journey = <OrderJourneySection {...props} order={order} />;
  // One element serves both ETA and OTP, since ArrivalSection draws the estimate and the password
  // together.
  const arrivalSection = arrival && <ArrivalSection {...arrival} />;
  // An empty message turns into false, which React renders as nothing.
  const delay = !!props.delayMsg && (
    <OrderDelayNotice
      title={OrderSummaryText.order_delay_txt}
      description={props.delayMsg}
      containerStyle={styles.notice}
    />
  );
  // These are only element descriptions; a section's component runs once its id is rendered below.
  // An id that is not in the map yields undefined and draws nothing, which is also what happens to
  // all but ORDER_JOURNEY while there is no order.
  const widgets: Record<string, ReactNode> = order
    ? {
        ETA: arrivalSection,
        OTP: arrivalSection,
        ORDER_DELAY_NOTICE: delay,
        ORDER_JOURNEY: journey,
        UPLOADED_PRESCRIPTIONS: <OrderPrescriptionsSection order={order} />,
        DELIVERY_EXECUTIVE_DETAILS: <DeliveryExecutiveSection order={order} />,
        MDND: <NotDeliveredSection order={order} />,
        DELIVERY_LOCATION: (
          <>
            <OrderAddressSection order={order} />
            <Divider />
          </>
        ),
        SHIPMENT_DETAILS: (
          <>
            <ShipmentDetailsSection order={order} setScrollPostoShipment={setOffset} />
            <Divider />
          </>
        ),
        PAYMENT_DETAILS: <PaymentGroup {...props} order={order} />,
        CHAT_WITH_US: <ChatWithUsSection />,
        PAY_NOW: <PayNowCard order={order} />,
      }
    : { ORDER_JOURNEY: journey };

  // The id serves as the key, so shownWidgets must not return the same id twice.
  return (
    <ScrollView ref={scroller} contentContainerStyle={styles.content}>
      {order && <SummaryHeader order={order} downloadInvoice={downloadInvoice} />}
      {shownWidgets(enabled, order).map((id) => (
        <Fragment key={id}>{widgets[id]}</Fragment>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  notice: { marginTop: 14, marginHorizontal: 20 },
});
