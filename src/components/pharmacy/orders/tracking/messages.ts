/*
 * Turns an order's current status into the heading and text shown to the user, and finds the page
 * where its parcel can be followed. `messageOf` looks the status up in one table, whose entries
 * give a fixed sentence or read the shipment, the status history or the consultation. A status
 * that the table lacks gives undefined, while a known one with nothing to say gives empty strings.
 * Stored status messages pass through `withAddress`, which hands an address over separately when
 * `mayOpenAddress` accepts it.
 */
import { readJson, storeOf, type Order } from '@/components/shared/orders/medicines/order';
import { AppConfig } from '@/config/AppConfig';
import { orders } from '@/config/strings/pharmacyOrders';
import { dateFormatterDDMM } from '@/helpers/dates';
import { extractUrlFromString } from '@/helpers/links';
import { mayOpenAddress } from '@/helpers/ownHosts';
import { ifKnown } from '@/helpers/text';
import { isInVerification } from './steps';

type Message = { heading: string; description: string; address?: string };

/**
 * Compared letter for letter by `shipped` and `outForDelivery`; `trackingPageOf` is looser and
 * looks for a part of the name in upper or lower case.
 */
const courier = 'Dravelo Express';
const nothing = { heading: '', description: '' };
const saying = (description: string) => ({ heading: '', description });

/**
 * An order with several shipments is described by its first one. Without shipments this is
 * undefined, so callers need `?.` or `?? {}`.
 */
const shipmentOf = (order: Order) => order.medicineOrderShipments?.[0];
/**
 * Searches the whole history rather than the current status, so a step passed long ago still
 * counts. An order without a history gives false.
 */
const hasBeen = (order: Order, ...statuses: string[]) =>
  Boolean(order.medicineOrdersStatus?.some(({ orderStatus }) => statuses.includes(orderStatus ?? '')));

/**
 * The first case that applies wins: the chosen prescription option, then an item that needs a
 * prescription, then the history.
 */
function verification(order: Order) {
  const pending = {
    heading: orders.verification_pending_msg,
    description: orders.your_order_is_being_verified,
  };
  const option = order.prescriptionOptionSelected;
  if (option === orders.call_me_for_details)
    return hasBeen(order, 'VERIFICATION_DONE', 'READY_FOR_VERIFICATION')
      ? nothing
      : saying(orders.chat_with_velora_pharmacist_msg);
  const isVerified = hasBeen(order, 'VERIFICATION_DONE', 'READY_FOR_VERIFICATION', 'PRESCRIPTION_VERIFIED');
  if (option === orders.need_all_medicine_msg) return isVerified ? nothing : pending;
  if (order.medicineOrderLineItems?.some((item) => item?.isPrescriptionNeeded)) return pending;
  return isInVerification(order) && !isVerified ? pending : nothing;
}

/**
 * A cart order stays silent once the first shipment's item details can be read; other order types
 * get the text about the store.
 */
function assigned(order: Order) {
  const hasItems = order.orderType === 'CART_ORDER' && readJson(shipmentOf(order)?.itemDetails);
  return hasItems ? nothing : { heading: orders.store_assigned_msg, description: orders.your_order_has_been };
}

/** An address that may not be opened is shortened to its host, so that the user knows where to look. */
function withAddress(heading: string, text: string): Message {
  // Without an address the text goes out unchanged and `address` stays unset.
  const address = extractUrlFromString(text);
  if (!address) return { heading, description: text };
  if (mayOpenAddress(address)) return { heading, description: text, address };
  // The replacement is a function because `replace` would give a `$` in a plain string a special
  // meaning.
  return { heading, description: text.replace(address, () => hostOf(address)) };
}

const hostOf = (address: string) => address.split('/')[2] ?? '';

function onHold(order: Order): Message {
  const heading = 'Order On-Hold : ';
  // An order can be held more than once, so the latest entry counts. Its message may be JSON with
  // a `displayText`, plain text, the word `null`, or missing.
  const text = order.medicineOrdersStatus?.findLast(
    ({ orderStatus }) => orderStatus === 'ON_HOLD',
  )?.statusMessage;
  const content = readJson<{ displayText?: string }>(text);
  // Text that is not JSON is shown as it stands, except the word `null`, which would otherwise
  // reach the user.
  if (!content) return withAddress(heading, text && text !== 'null' ? text : '');
  // The stored request is shown while a new prescription is wanted and the history has no entry
  // for verification or cancellation; after that the text says that it is being looked at.
  const isAwaited =
    order.meta?.reUploadPresc && !hasBeen(order, 'VERIFICATION_DONE', 'READY_FOR_VERIFICATION', 'CANCELLED');
  return withAddress(heading, isAwaited ? (content.displayText ?? '') : orders.ready_for_verification_msg);
}

function cancelled(order: Order): Message {
  const entry = order.medicineOrdersStatus?.find(({ orderStatus }) => orderStatus === 'CANCELLED');
  return withAddress(
    '',
    entry?.statusMessage || `Your order${ifKnown` #${order.orderAutoId}`} has been cancelled.`,
  );
}

function shipped(order: Order) {
  const { trackingNo, trackingProvider } = shipmentOf(order) ?? {};
  return saying(
    trackingNo && trackingProvider === courier
      ? `Your order has been picked-up by our courier partner and is in-transit. Shipment AWB number is ${trackingNo}.`
      : '',
  );
}

/**
 * Two kinds of delivery: the named courier needs a tracking number, and every other provider, or
 * none, needs both the driver's name and phone. If a part is missing the description is empty
 * rather than a sentence with a gap.
 */
function outForDelivery(order: Order) {
  const { trackingNo, trackingProvider, driverDetails } = shipmentOf(order) ?? {};
  const { driverName, driverPhone } = driverDetails ?? {};
  if (trackingProvider !== courier)
    return saying(
      driverName && driverPhone
        ? `Your order will be delivered soon by our Delivery Associate: ${driverName}, ${driverPhone}`
        : '',
    );
  return saying(
    trackingNo
      ? `Your order${ifKnown` #${order.orderAutoId}`} has been dispatched${ifKnown` via ${trackingProvider}`}, AWB #${trackingNo}.`
      : '',
  );
}

function consultBooked({ consultInfo }: Order) {
  const { doctorName, appointmentDateTime } = consultInfo ?? {};
  if (!doctorName || !appointmentDateTime) return nothing;
  return saying(
    AppConfig.Configuration.FREE_CONSULT_MESSAGE.orderSummaryMessage
      .replace('{{doctor_name}}', () => doctorName)
      .replace('{{slot_time}}', dateFormatterDDMM(appointmentDateTime, 'DD MMM, hh:mm A')),
  );
}

/**
 * The `undefined` in the type makes callers allow for a status that is not listed, which
 * `messageOf` does with `?.`.
 */
const messages: Record<string, ((order: Order) => Message) | undefined> = {
  ORDER_PLACED: verification,
  PRESCRIPTION_IN_VERIFICATION: verification,
  ORDER_VERIFIED: assigned,
  PRESCRIPTION_VERIFIED: assigned,
  ORDER_BILLED: ({ orderAutoId }) =>
    saying(
      `Your order${ifKnown` #${orderAutoId}`} has been packed. Soon would be dispatched from our pharmacy.`,
    ),
  CANCELLED: cancelled,
  READY_AT_STORE: (order) =>
    saying(`Your order is ready for pickup at your selected ${storeOf(order).address || 'store'}`),
  SHIPPED: shipped,
  OUT_FOR_DELIVERY: outForDelivery,
  CONSULT_PENDING: consultBooked,
  PAYMENT_FAILED: () =>
    saying(
      'Order Not Placed! Please try to place the order again with an alternative payment method or Cash on Delivery (COD).',
    ),
  ON_HOLD: onHold,
  RETURN_PICKUP: () =>
    saying('Your Returned item(s) have been picked up and your refund will be processed shortly.'),
  RETURN_INITIATED: () => saying('Your Order is being sent back as we could not deliver your order'),
  RETURN_REQUEST_CREATED: () =>
    saying(
      'Our Customer support team may reach out to you for any clarification regarding your return request',
    ),
  DELIVERY_ATTEMPTED: () => saying(orders.delivery_attempted_waterfall_msg),
  RVP_ASSIGNED: () =>
    saying(
      'Rider/Courier partner has been assigned to pickup your return items, the Rider may call you before he reaches your place',
    ),
  LOST: ({ orderAutoId }) =>
    saying(
      `Dear customer, our sincere apologies. Your order${ifKnown` #${orderAutoId}`} had to be cancelled due to operational reasons. Kindly order again and we will make sure it gets fulfilled`,
    ),
};

/** What an order's status means for the user. */
export const messageOf = (order: Order) => messages[order.currentStatus ?? '']?.(order);

/** Where the courier tells how far the parcel has come, if one does. */
export function trackingPageOf(order: Order) {
  const { trackingNo, trackingProvider, trackingUrl } = shipmentOf(order) ?? {};
  // An address that may not be opened does not end the search: the page made from the tracking
  // number is still tried below.
  if (mayOpenAddress(trackingUrl)) return trackingUrl ?? undefined;
  if (!trackingNo || !/dravelo/i.test(trackingProvider ?? '')) return undefined;
  // The number is encoded because it becomes part of an address: `A 1` turns into `A%201`.
  return AppConfig.Configuration.MED_TRACK_SHIPMENT_URL.replace('{{shipmentNumber}}', () =>
    encodeURIComponent(trackingNo),
  );
}
