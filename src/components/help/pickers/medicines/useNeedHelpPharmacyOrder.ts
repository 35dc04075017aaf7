/*
 * Supplies the pharmacy help page with the patient's orders and with a handler for each press. The
 * handlers report an analytics event and, apart from reportMore, navigate: back, to the page of an
 * order, or to the issues with or without an order.
 */
import { AppRoutes } from '@/common/routes';
import type { ListedOrder } from '@/components/shared/orders/medicines/order';
import { formatOrders } from '@/components/shared/orders/medicines/model';
import { general } from '@/config/strings/general';
import { useClient } from '@/graphql/client/context';
import { GET_MEDICINE_ORDERS_OMS__LIST } from '@/graphql/documents/pharmacy/orders';
import { CleverTapEventName as events } from '@/helpers/analytics/names';
import { getFormattedDateTimeWithBefore } from '@/helpers/dates';
import { orderUnits } from '../../shared/units';
import { useHelpEvent } from '../../shared/useHelpEvent';
import { usePatientOrders } from '../parts/usePatientOrders';
import { useWayOn } from '../parts/useWayOn';
import { aboutOrder, numberOf, statusDateOf } from './model';

/**
 * Sent with the events that concern no particular order; the others send aboutOrder.
 */
const module = { 'BU/Module name': general.pharmacy };

export function useNeedHelpPharmacyOrder() {
  const client = useClient();
  const { given, navigation, openIssues } = useWayOn('medicines');
  const { sourcePage } = given;
  const tell = useHelpEvent('Pharmacy help Screen');
  // The patient's id comes from usePatientOrders, which also tells loading and failure apart.
  const list = usePatientOrders(async (patientId) => {
    const query = GET_MEDICINE_ORDERS_OMS__LIST;
    return formatOrders((await client.query({ query, variables: { patientId } })).data);
  });

  // Shared by opening and cancelling: both lead to the same page with the same parameters and
  // differ in the event alone.
  const showOrder = ({ orderAutoId, billNumber }: ListedOrder) =>
    navigation.navigate(AppRoutes.OrderDetailsScene, { orderAutoId, billNumber, email: given.email ?? '' });

  return {
    list,
    leave() {
      navigation.goBack();
      tell(events.BACK_NAV_ON_C1, module);
    },
    reportMore: () => tell(events.PREV_ORDERS_TILE_ON_C1_HELP, module),
    openWithoutOrder() {
      tell(events.NON_ORDER_ISSUES_ON_C1_HELP, module);
      openIssues({ sourcePage });
    },
    openOrder(order: ListedOrder) {
      tell(events.ORDER_NAV_ON_C1_HELP, aboutOrder(order));
      showOrder(order);
    },
    openCancellation(order: ListedOrder) {
      tell(events.CANCEL_ON_C1_HELP, aboutOrder(order));
      showOrder(order);
    },
    // The order is copied first and BU set after it, so the label of the unit wins over a field of
    // that name. The expected time is left undefined when the order has no orderTat. The email is
    // not passed here, because openIssues adds the one from the route.
    openHelp(order: ListedOrder) {
      tell(events.ORDER_REL_ISSUES_ON_C1_HELP, aboutOrder(order));
      openIssues({
        sourcePage,
        isOrderRelatedIssue: true,
        medicineOrderStatusDate: statusDateOf(order),
        orderId: numberOf(order),
        orderDetail: { ...order, BU: orderUnits.medicines.label },
        etd: order.orderTat ? getFormattedDateTimeWithBefore(order.orderTat) : undefined,
      });
    },
  };
}
