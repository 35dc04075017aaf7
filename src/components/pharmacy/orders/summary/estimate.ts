/*
 * Works out what an order's page can say about its arrival, from the order, the estimate and the
 * enabled widgets. Ended or arrived orders give nothing. For the others the widget "ETA" brings
 * label, text and note, and "OTP" the password, while the hold flag is set either way. The status
 * picks the text: a fixed sentence on hold, the latest attempt after an attempted delivery,
 * otherwise the expected date.
 */
import {
  hasArrived,
  sortArray,
  sortStatusesByArray,
  type Order,
} from '@/components/shared/orders/medicines/order';
import { calendarRead, type Instant, timeTo12HrFormat, getFormattedDaySubscript } from '@/helpers/dates';
import { getOrderStatusText, isTerminalStatus } from '@/helpers/orderStatus';

type Estimate = {
  /** When the order arrives. */
  orderTat?: string | null;
  orderTatMessage?: string | null;
  delayMsg?: string | null;
};

/** What the order's page says of its arrival. */
export type Arrival = {
  label?: string;
  isOnHold: boolean;
  text?: string;
  note?: string;
  /** The one-time password that the delivery executive asks for. */
  otp?: string;
};

function attemptText(order: Order) {
  const title = getOrderStatusText(order.currentStatus);
  const entries = sortStatusesByArray(order.medicineOrdersStatus ?? [], title);
  // The sort puts the newest attempt last: of 4 March 09:00 and 5 March 19:30 it takes the second
  // and gives "7:30 PM, 5th March". Without an entry the null reads as invalid and the title
  // stands alone.
  const date = calendarRead(sortArray(entries).at(-1)?.statusDate ?? null);
  if (!date.isValid()) return title;
  const day = `${date.date()}${getFormattedDaySubscript(date.date())}`;
  return `Delivery Attempted at ${timeTo12HrFormat(date)}, ${day} ${date.format('MMMM')}`;
}

const LATER = 'ETA will be updated soon.';

function arrivalText(orderTat: Instant) {
  const date = calendarRead(orderTat ?? null);
  return date.isValid() ? `Arriving by ${date.format('DD MMM')} before ${date.format('hh:mm A')}` : undefined;
}

export function getEtaText(order: Order, orderTat: Instant) {
  if (order.currentStatus === 'ON_HOLD') return LATER;
  return order.currentStatus === 'DELIVERY_ATTEMPTED' ? attemptText(order) : arrivalText(orderTat);
}

function noteOf(order: Order, { orderTatMessage, delayMsg }: Estimate) {
  const { currentStatus, orderType, medicineOrdersStatus } = order;
  if (currentStatus === 'ON_HOLD') return undefined;
  const wasOnHold = medicineOrdersStatus?.some(({ orderStatus }) => orderStatus === 'ON_HOLD');
  // A cart order at ORDER_PLACED with ON_HOLD in its history gets this note even when there is a
  // delay message, since this check runs first.
  if (orderType === 'CART_ORDER' && currentStatus === 'ORDER_PLACED' && wasOnHold)
    return 'Delivery date will be updated after successful verification';
  // A delay message displaces the one of the estimate; an empty string becomes undefined, too.
  return (!delayMsg && orderTatMessage) || undefined;
}

/** Undefined for an order that is not on its way to the user any more. */
export function arrivalOf(order: Order, estimate: Estimate, widgets: string[]): Arrival | undefined {
  const { currentStatus, medicineOrderOTP } = order;
  if (!currentStatus || isTerminalStatus(currentStatus) || hasArrived(order)) return undefined;
  const isExpected = currentStatus !== 'DELIVERY_ATTEMPTED';
  return {
    isOnHold: currentStatus === 'ON_HOLD',
    ...(widgets.includes('ETA') && {
      label: isExpected ? 'Estimated delivery' : undefined,
      text: getEtaText(order, estimate.orderTat),
      note: isExpected ? noteOf(order, estimate) : undefined,
    }),
    otp: (widgets.includes('OTP') && medicineOrderOTP?.deliveryotp) || undefined,
  };
}
