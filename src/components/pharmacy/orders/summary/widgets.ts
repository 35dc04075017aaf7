import { isOrderBilled, type Order } from '@/components/shared/orders/medicines/order';
import type { WidgetAnswer } from '@/components/shared/orders/medicines/types';
import { isOrder } from '@/helpers/orderStatus';

type Widget = NonNullable<NonNullable<WidgetAnswer>['widgetConfig']>[number];

/** The widgets that show where the back end does not choose any. */
const standardWidgets = [
  'ETA',
  'ORDER_DELAY_NOTICE',
  'ORDER_JOURNEY',
  'UPLOADED_PRESCRIPTIONS',
  'DELIVERY_EXECUTIVE_DETAILS',
  'DELIVERY_LOCATION',
  'SHIPMENT_DETAILS',
  'PAYMENT_DETAILS',
];

/** Widgets that show once the pharmacy knows what it sends. */
const laterWidgets = ['SHIPMENT_DETAILS', 'CHAT_WITH_US', 'PAY_NOW', 'OTP'];

function isEarly(order: Order) {
  if (order.orderType === 'UPLOAD_PRESCRIPTION' && !isOrderBilled(order)) return true;
  return order.orderType !== 'CART_ORDER' && isOrder('early', order.currentStatus);
}

const inSequence = (one: Widget, other: Widget) =>
  one?.sequence == null || other?.sequence == null ? 0 : one.sequence - other.sequence;

/** The widgets that are switched on, from top to bottom. */
export function getEnabledWidgets(answer: WidgetAnswer | undefined): string[] {
  if (!answer?.widgetConfig?.length) return standardWidgets;
  return answer.widgetConfig
    .filter((widget) => widget && widget.enabled !== false)
    .toSorted(inSequence)
    .map((widget) => widget?.elementId ?? '');
}

/** The enabled widgets that fit the state of the order. */
export function shownWidgets(enabled: string[], order: Order | null | undefined) {
  const fitting = order && isEarly(order) ? enabled.filter((id) => !laterWidgets.includes(id)) : enabled;
  // The section of the estimate ("ETA") shows the one-time password, too.
  return fitting.includes('ETA') ? fitting.filter((id) => id !== 'OTP') : fitting;
}
