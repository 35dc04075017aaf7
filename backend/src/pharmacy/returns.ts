/*
 * Takes back medicines of a delivered order within a few days and sees to the refund. A client
 * asks which lines can go back, then posts a request, which is checked item by item and stored on
 * the order. If enough pictures came with it, the pickup starts at once: coming events are
 * planned, the refund is booked and a message is timed to match. The return window and the
 * cashback, which waits for that window to close, both count from the order's delivery event.
 */
import { randomUUID } from 'node:crypto';
import { originOf, type Context } from '../core/context.ts';
import { DAY, MINUTE } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { round, sumOf } from '../core/money.ts';
import { send } from '../core/outbox.ts';
import { newPaymentOrderId, registerPurchase } from '../core/purchases.ts';
import { giveBack, toldBack } from '../core/refunds.ts';
import { noteAsPaid } from '../core/settle.ts';
import { cashbackFor, happened, hasBeen, ownOrder, returnIdOf, replaceAhead, type Order } from './orders.ts';
import { getMedicineOrderInvoice } from './orderActions.ts';
import { paymentsOf, paymentTypeOf } from './orderRecord.ts';
import { refundAccounts } from './refundAccounts.ts';
import { standingOf } from './standing.ts';

/** As the terms of the referral programme have it, too. */
export const daysToReturn = 3;
/** How many pictures a reason needs. "Other" needs one, too: nobody knows what is wrong before they see it. */
const neededPictures = ({ imageRequired, reasonCode }: (typeof returnReasons)[number]) =>
  imageRequired ? 2 : reasonCode === 'OTHER' ? 1 : 0;

/**
 * Ids come from the position, '1' for DAMAGED up to '5' for OTHER, so a reason put in between
 * shifts those after it. Posted items are matched by reasonCode instead.
 */
export const returnReasons = [
  { reasonCode: 'DAMAGED', reason: 'Damaged Items', imageRequired: true },
  { reasonCode: 'WRONG_ITEM', reason: 'Wrong Items were delivered', imageRequired: true },
  { reasonCode: 'WRONG_QUANTITY', reason: 'Wrong quantity received', imageRequired: false },
  { reasonCode: 'NEAR_EXPIRY', reason: 'Items are near expiry date', imageRequired: true },
  { reasonCode: 'OTHER', reason: 'Other issues', imageRequired: false },
].map((reason, at) => ({ id: String(at + 1), ...reason }));

const deliveredAt = (order: Order) => happened(order).find(({ status }) => status === 'DELIVERED')?.at;

/**
 * Without a DELIVERED event there is no window at all. An order delivered at noon on the 1st can
 * be returned until just before noon on the 4th.
 */
function canBeReturned(order: Order) {
  const at = deliveredAt(order);
  return at !== undefined && at + daysToReturn * DAY > Date.now();
}

/** Cashback comes once nothing can be returned any more. */
export function cashbackOf(order: Order) {
  // An undelivered order cannot be returned either, so canBeReturned alone would not tell it from
  // one whose window is over.
  if (!deliveredAt(order) || canBeReturned(order)) return 0;
  const { orvana, coupon } = cashbackFor(order);
  return round(orvana + coupon);
}

/** What is kept cold or opened to be used at once is not taken back. */
const isReturnable = ({ form }: Order['lines'][number]['product']) =>
  !['Eye Drops', 'Nasal Drops', 'Inhaler', 'Nasal Spray'].includes(form);

/**
 * For a line, returnType goes by the form of the product alone, while itemReturnable also needs
 * the window to be open. With 3 pieces at 20, itemValue is 60 but returnValue, which is per piece,
 * is 20.
 */
export function getOrderReturnItemsDetails(_: unknown, { orderId }: { orderId: number }, context: Context) {
  const order = ownOrder(context, { number: orderId });
  const { returnRequest } = order;
  const orderReturnable = canBeReturned(order);
  return {
    id: order.id,
    orderAutoId: order.number,
    orderReturnable,
    showReturnButton: hasBeen(order, 'DELIVERED') && !returnRequest,
    returnRequestRaised: returnRequest !== null,
    returnRequestId: returnRequest?.id ?? null,
    returnPolicyUrl: `${originOf(context)}/site/return-policy`,
    // The bill of what was paid at the door is in the parcel alone.
    billUploadUrl:
      paymentTypeOf(order) === 'CASHLESS'
        ? getMedicineOrderInvoice(null, { orderId: order.id }, context).invoiceLink
        : null,
    paymentDetails: paymentsOf(order),
    medicineOrderLineItems: order.lines.map(({ product, quantity, unitPrice }) => ({
      medicineSku: product.sku,
      medicineName: product.name,
      quantity,
      itemReturnable: orderReturnable && isReturnable(product),
      itemValue: round(unitPrice * quantity),
      returnValue: unitPrice,
      returnType: isReturnable(product) ? 'RETURNABLE' : 'NON_RETURNABLE',
      timeWindow: daysToReturn,
    })),
  };
}

type ReturnInput = {
  returnPostOrderInput: {
    orderAutoId: number;
    codPrefernce?: string | null;
    refundType: 'CASHLESS_COD' | 'COD' | 'PREPAID';
    refundAccountId?: string | null;
    returnLineItems: {
      medicineSku: string;
      quantity: number;
      reasonCode?: string | null;
      images?: string[] | null;
    }[];
  };
};

/**
 * Throws at the first thing that does not fit the order. Name and price are taken from the order's
 * own line and not from the client: 2 of 3 pieces bought at 12.50 are worth 25.
 */
function returnedItem(order: Order, given: ReturnInput['returnPostOrderInput']['returnLineItems'][number]) {
  const line = order.lines.find(({ product }) => product.sku === given.medicineSku);
  if (!line || !isReturnable(line.product)) throw refuse('INVALID_RETURN_ITEM');
  if (given.quantity < 1 || given.quantity > line.quantity) throw refuse('INVALID_QUANTITY');
  const reason = returnReasons.find(({ reasonCode }) => reasonCode === given.reasonCode);
  if (!reason) throw refuse('INVALID_RETURN_REASON');
  // Too few pictures do not refuse an item but mark it: DAMAGED needs two, so one picture gives
  // needsPictures true, and saveReturnRequest then does not start the pickup.
  const pictures = given.images ?? [];
  return {
    id: randomUUID(),
    sku: line.product.sku,
    name: line.product.name,
    quantity: given.quantity,
    value: round(line.unitPrice * given.quantity),
    needsPictures: pictures.length < neededPictures(reason),
    pictures,
  };
}

/** What a prescription came to was paid at the door, without any payment before. */
function paidAtDoor(order: Order) {
  const purchase = registerPurchase({
    paymentOrderId: newPaymentOrderId(),
    account: order.account,
    businessLine: 'pharma',
    amount: order.amount,
    orderIds: [String(order.number)],
    standingOf: () => standingOf(order),
    onSettled: () => {},
  });
  // Relies on a delivered order: without that event the date would be invalid and toISOString
  // would throw.
  noteAsPaid(purchase, {
    method: 'COD',
    reference: `VP${order.number}`,
    at: new Date(deliveredAt(order)!).toISOString(),
  });
  return purchase;
}

const tell = ({ account }: Order, text: string) =>
  send(account.mobile, { channel: 'sms', text: `Velora Pharmacy: ${text}` });

/** Why money goes back, as refunds name it. */
export const RETURN = 'Return';

/** A rider fetches the medicines, then the money goes back. */
export function fetchItems(order: Order) {
  // The order must be delivered and carry its request before this is called. One start time serves
  // the events, the refund and the message, so that they agree on the sixth minute.
  const request = order.returnRequest!;
  const start = Date.now();
  const refundAt = start + 6 * MINUTE;
  replaceAhead(order, [
    { status: 'RVP_ASSIGNED', at: start + 2 * MINUTE },
    { status: 'RETURN_PICKUP', at: start + 4 * MINUTE },
    { status: 'RETURN_REFUND_INITIATED', at: refundAt },
  ]);
  // A purchase made here stays on the order, so a later step finds the same one and does not
  // register a second.
  order.purchase ??= paidAtDoor(order);
  const refund = giveBack(order.purchase, String(order.number), {
    amount: sumOf(request.items, ({ value }) => value),
    reason: RETURN,
    at: refundAt,
    mode: request.mode,
    asCredits: request.mode === 'HEALTH_CREDITS',
  });
  const received = `we have received what you returned of order #${order.number}.${toldBack(refund)}`;
  // The text is made now but sent when the refund is due. The timer does not keep the process
  // alive, so a message still waiting when it ends is not sent.
  setTimeout(() => tell(order, received), refundAt - start).unref();
}

export function saveReturnRequest(
  _: unknown,
  { returnPostOrderInput: input }: ReturnInput,
  context: Context,
) {
  const order = ownOrder(context, { number: input.orderAutoId });
  if (!canBeReturned(order) || order.returnRequest || !input.returnLineItems.length)
    return { status: 0, returnRequestID: null };
  const isCash = paymentTypeOf(order) !== 'CASHLESS';
  const account = refundAccounts(order.account).get(input.refundAccountId ?? '');
  const mode = isCash ? (input.codPrefernce ?? '') : (order.purchase?.payment?.method ?? '');
  // UPI needs a saved account of type VPA, BANK_ACCOUNT one of the same name. Another choice, such
  // as HEALTH_CREDITS, gives undefined here and needs no account.
  const needed = { BANK_ACCOUNT: 'BANK_ACCOUNT', UPI: 'VPA' }[mode];
  if (isCash && (!mode || (needed && needed !== account))) throw refuse('INVALID_REFUND_ACCOUNT');
  // Keyed by sku, so a medicine listed twice counts once, with its last entry: two entries of 2
  // give 2, not 4. This runs before the order is changed, so an item that throws leaves no
  // half-made request.
  const items = new Map(
    input.returnLineItems.map((given) => [given.medicineSku, returnedItem(order, given)] as const),
  );
  order.returnRequest = {
    id: returnIdOf(order),
    at: Date.now(),
    items: [...items.values()],
    mode,
    feedback: null,
  };
  replaceAhead(order, [{ status: 'RETURN_REQUEST_CREATED', at: Date.now() }]);
  tell(order, `we have your request to return items of order #${order.number}.`);
  if (!order.returnRequest.items.some(({ needsPictures }) => needsPictures)) fetchItems(order);
  return { status: 1, returnRequestID: order.returnRequest.id };
}
