/*
 * Answers messages about medicine orders. Progress and readiness at the store are told in alerts
 * whose buttons lead to the order through `openOrder`; a delivery asks for feedback instead, and a
 * ready cart is left to `addOrderToCart`.
 */
import { AppRoutes } from '@/common/routes';
import { calendarRead, showDate } from '@/helpers/dates';
import { ifKnown } from '@/helpers/text';
import { addOrderToCart } from './addOrderToCart';
import { AlertStoreButton } from './AlertStoreButton';
import { ask, dismiss } from './ask';
import type { PushData, PushHandler, PushHandlers, PushHost } from './types';

/**
 * The fallback uses `||`, so an empty `orderAutoId` gives way to `orderId` just as a missing one
 * does.
 */
const openOrder = ({ orderAutoId, orderId }: PushData, host: PushHost) =>
  host.open(AppRoutes.OrderDetailsScene, { goToHomeOnBack: true, orderAutoId: orderAutoId || orderId });

const tellProgress: PushHandler = (data, host) =>
  ask(host, { title: 'Hi,', description: data.content }, dismiss, {
    text: 'VIEW DETAILS',
    next: () => openOrder(data, host),
  });

/**
 * A missing, empty or unreadable date gives an empty subtitle, so the feedback request still
 * appears, just without a delivery day.
 */
function deliveryOf({ deliveredDate }: PushData) {
  const date = calendarRead(deliveredDate || null);
  return date.isValid() ? `Delivered On: ${showDate(date, 'D MMM YYYY')}` : '';
}

/** By the type of the message. */
export const pharmacy: PushHandlers = {
  Order_Confirmed: tellProgress,
  Order_Out_For_Delivery: tellProgress,

  Order_ready_at_store: (data, host) =>
    host.showVelAlert({
      title: `Hi${ifKnown`, ${data.firstName}`}`,
      description:
        'Order status updated. Kindly alert the store 10 minutes before you are about to reach, so that we can keep the items ready!',
      children: (
        <AlertStoreButton
          onPress={() => {
            // This button is a child of the alert, so its handler hides the alert itself before
            // opening the order.
            host.hideVelAlert();
            openOrder(data, host);
          }}
        />
      ),
    }),

  Order_Delivered: (data, host) =>
    host.setMedFeedback({
      visible: true,
      title: `Medicines${ifKnown` — #${data.orderAutoId}`}`,
      subtitle: deliveryOf(data),
      transactionId: data.orderId ?? '',
    }),

  Cart_Ready: addOrderToCart,
};
