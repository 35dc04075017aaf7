/*
 * Plays whole purchases through the pharmacy's resolvers, from the cart by way of payment to
 * cancellation, return and refund. The customer helper signs in one mobile number and gives back
 * short calls that save the cart, place it and read an order. Placing gives a payment order id, by
 * which purchaseOf or paymentOrderOf finds what is to be paid; settle, or beginPayment with
 * finishPayment, then stands in for the payment. Orders move on with time, so the tests advance a
 * fake clock and read the order again. Accounts outlast a test, which is why the tests use
 * different numbers.
 */
import { getPatientAddressList, updatePatientAddress } from '../account/addresses.ts';
import { accountOf } from '../core/accounts.ts';
import type { Context } from '../core/context.ts';
import { DAY, MINUTE } from '../core/dates.ts';
import { creditsOf } from '../core/healthCredits.ts';
import { paidBy } from '../core/ledger.ts';
import { membershipOf, orderMembership } from '../core/membership.ts';
import { sentTo } from '../core/outbox.ts';
import { purchaseOf } from '../core/purchases.ts';
import { toldBack } from '../core/refunds.ts';
import { settle } from '../core/settle.ts';
import { GetOrvanaSavingsOfUserByMobile } from '../membership/membership.ts';
import { pharmacyOrders } from '../payments/history.ts';
import { getPaymentMethodsV3 } from '../payments/methods.ts';
import { dueOf } from '../payments/orderAmounts.ts';
import { beginPayment, finishPayment, paymentOrderOf } from '../payments/paymentOrders.ts';
import { cancellationOf } from './cancellation.ts';
import type { CartChange } from './cart.ts';
import type { answerOf } from './cartAnswer.ts';
import { products } from './catalogue.ts';
import { deliveryOf } from './delivery.ts';
import { pharmacy } from './index.ts';
import type { orderRecord } from './orderRecord.ts';
import { ordersOf } from './orders.ts';
import type { placeCart } from './placement.ts';
import type { getReturnRequestedDetails } from './returnProgress.ts';
import type { getOrderReturnItemsDetails, saveReturnRequest } from './returns.ts';

/**
 * A payment that went through; tests spread it and replace the status for one that is pending or
 * has failed.
 */
const upi = { status: 'TXN_SUCCESS', method: 'UPI', reference: 'R1' } as const;

/**
 * Calls the resolvers directly, without a server, with the context of a signed-in account. The
 * patient is the first person of the account.
 */
function customer(mobile: string) {
  const context: Context = { account: accountOf(mobile), headers: new Headers() };
  const account = context.account!;
  const patientId = account.people[0]!.id;
  // The answer's type is merely asserted by the caller, and a field that the resolvers lack fails
  // as a call on undefined.
  const ask = <Answer>(kind: 'Query' | 'Mutation', field: string, given: object) =>
    pharmacy[kind]![field]!(null, given, context) as Answer;
  return {
    account,
    patientId,
    ask,
    // With an empty change this is also the way to read the cart as it stands.
    save: (change: Omit<CartChange, 'patientId'>) =>
      ask<ReturnType<typeof answerOf>>('Mutation', 'saveCartV2', { cartInputV2: { patientId, ...change } }),
    // The id of an earlier payment order asks to pay its orders anew; without one the cart itself
    // is ordered.
    place: (paymentOrderId?: string) =>
      ask<ReturnType<typeof placeCart>>('Mutation', 'saveMedicineOrderV4', {
        medicineOrderInput: { patientId, cartType: 'CART_ORDER', paymentOrderId },
      }),
    // Asks afresh at each call, so a test sees the status that belongs to the current fake time.
    details: (orderAutoId: number) =>
      ask<{ medicineOrderDetails: ReturnType<typeof orderRecord> }>(
        'Query',
        'getMedicineOrderOMSDetailsWithAddress',
        { orderAutoId },
      ).medicineOrderDetails,
  };
}

/**
 * Turns { sku: 2 } into the list that the cart takes; a quantity of 0 takes the product out.
 */
const lines = (quantities: Record<string, number>) =>
  Object.entries(quantities).map(([medicineSKU, quantity]) => ({ medicineSKU, quantity }));

/** From further away, so that it comes in a shipment of its own. */
const fromHub = products.find(
  (product) =>
    deliveryOf(product, '500033').storeType === 'hub' &&
    deliveryOf(product, '500033').exists &&
    !product.needsPrescription &&
    product.sellingPrice > 150,
)!.sku;
/**
 * Needs no prescription, so a cart with nothing else in it can be ordered as it is.
 */
const thermometer = 'tarnwell-digital-thermometer-1-piece';
const vitamins = 'velora-life-vitamin-c-500-mg-chewable-tablets-60-tablets';

// The clock starts at the real time and moves when a test says so. The void matters because jest
// accepts nothing but a promise or undefined from a hook.
beforeEach(() => void jest.useFakeTimers({ doNotFake: ['performance'] }));
// Keeps the minutes, days or the year that one test has skipped from reaching the next.
afterEach(() => void jest.useRealTimers());

test('orders one state of a cart once, moves it when it is paid, and gives the money back', () => {
  const { account, save, place, details, ask } = customer('9705100006');
  const cart = save({ medicineOrderCartLineItems: lines({ [thermometer]: 2, [vitamins]: 1 }) });
  const first = place();
  // The cart has not changed in between, so the second call has to repeat the first answer and not
  // order twice.
  expect(place()).toEqual(first);
  const [order] = first.data!.orders;
  const purchase = purchaseOf(account, first.data!.paymentAttrs.paymentOrderId)!;
  expect(purchase.amount).toBe(cart.data.amount.estimatedAmount);
  // The same id, asked for by another account, finds nothing.
  expect(purchaseOf(accountOf('9705100007'), purchase.paymentOrderId)).toBeUndefined();

  // While the bank has yet to decide, the order cannot be cancelled, and the empty message gives
  // no reason.
  settle(purchase, { ...upi, status: 'PENDING' });
  const unpaid = ordersOf(account).find(({ number }) => number === order!.orderAutoId)!;
  expect(cancellationOf(unpaid)).toMatchObject({ cancellationAllowed: false, message: '' });
  // The same purchase is settled a second time: a pending result must leave room for the final
  // one.
  settle(purchase, upi);
  expect(details(order!.orderAutoId).currentStatus).toBe('ORDER_PLACED');
  // Once paid, what was ordered has left the cart.
  expect(save({}).data.medicineOrderCartLineItems).toEqual([]);

  // A minute and a half takes the order one step further, yet it can still be cancelled.
  jest.advanceTimersByTime(1.5 * MINUTE);
  expect(details(order!.orderAutoId).currentStatus).toBe('ORDER_VERIFIED');
  const input = { orderNo: order!.orderAutoId, cancelReasonCode: 'CR21' };
  // Kept as a function because it is called twice: the first request is accepted, the second has
  // to throw while the first is under way.
  const cancel = () => ask('Mutation', 'cancelMedicineOrderOMS', { medicineOrderCancelOMSInput: input });
  expect(cancel()).toEqual({ orderStatus: 'CANCEL_REQUEST' });
  expect(cancel).toThrow('CANCELLATION_NOT_ALLOWED');
  expect(sentTo(account.mobile).at(-1)!.text).toMatch(/we have your request to cancel order #\d+\.$/);
  // The request is carried out some minutes later. Until then the message speaks of a request, and
  // afterwards of the money on its way back.
  jest.advanceTimersByTime(10 * MINUTE);
  expect(sentTo(account.mobile).at(-1)!.text).toMatch(/has been cancelled\. ₹[\d.,]+ is on its way back/);
  const cancelled = details(order!.orderAutoId);
  expect(cancelled.currentStatus).toBe('CANCELLED');
  // The single refund covers the whole amount of the order.
  expect(cancelled.medicineOrderRefunds).toMatchObject([
    { refundAmount: cancelled.estimatedAmount, refundStatus: 'REFUND_SUCCESSFUL' },
  ]);
});

test('a member saves nothing by an order that is cancelled', () => {
  const mobile = '9805100062';
  const { account, save, place, ask } = customer(mobile);
  // Reads the savings anew each time: before the order, after its payment and after its
  // cancellation.
  const saved = () => {
    const context = { account, headers: new Headers({ host: 'localhost' }) };
    return GetOrvanaSavingsOfUserByMobile(null, { mobile_number: mobile }, context).response.savings.pharma;
  };
  const before = saved();
  save({ medicineOrderCartLineItems: lines({ [vitamins]: 1 }) });
  const { orders, paymentAttrs } = place().data!;
  const purchase = purchaseOf(account, paymentAttrs.paymentOrderId)!;
  settle(purchase, upi);
  expect(saved()).toBeGreaterThan(before);
  const input = { orderNo: orders[0]!.orderAutoId, cancelReasonCode: 'CR21' };
  ask('Mutation', 'cancelMedicineOrderOMS', { medicineOrderCancelOMSInput: input });
  // The clock has not moved since the request, so the saving has to vanish with the request
  // itself, not with the later cancellation.
  expect(saved()).toBe(before);
});

test('asks online only for the shipments that nobody has cancelled or paid at the door', () => {
  const { account, save, place, details, ask } = customer('9705100061');
  save({ medicineOrderCartLineItems: lines({ [thermometer]: 2, [fromHub]: 1 }) });
  const { orders, paymentAttrs } = place().data!;
  // The two products come from different places and so make two orders under one payment. The cast
  // tells the compiler that both are there.
  const [first, second] = orders as [(typeof orders)[number], (typeof orders)[number]];
  // Looked up again at each use, since a cancellation changes what is due.
  const payment = () => paymentOrderOf(account, paymentAttrs.paymentOrderId)!;
  beginPayment(payment(), { healthCredits: 0, online: 0, cash: dueOf(payment()) });
  // Choosing cash pays nothing yet, so both shipments stay due and could still be paid online.
  expect(dueOf(payment())).toBeCloseTo(first.estimatedAmount + second.estimatedAmount);

  const input = { orderNo: first.orderAutoId, cancelReasonCode: 'CR21' };
  ask('Mutation', 'cancelMedicineOrderOMS', { medicineOrderCancelOMSInput: input });
  // The cancelled shipment drops out of the sum at once.
  expect(dueOf(payment())).toBe(second.estimatedAmount);
  beginPayment(payment(), { healthCredits: 0, cash: 0, online: second.estimatedAmount });
  finishPayment(payment(), 'success', { type: 'UPI', method: 'UPI' });
  const paid = ({ orderAutoId }: typeof first) => details(orderAutoId).medicineOrderPayments[0];
  // The shipment that was cancelled under cash keeps that mode with nothing paid, as the online
  // payment was for the other one.
  expect(paid(first)).toMatchObject({ amountPaid: 0, paymentMode: 'COD' });
  expect(paid(second)).toMatchObject({ amountPaid: second.estimatedAmount, paymentMode: 'UPI' });

  save({ medicineOrderCartLineItems: lines({ [thermometer]: 2 }) });
  const { paymentOrderId } = place().data!.paymentAttrs;
  const delivered = () => paymentOrderOf(account, paymentOrderId)!;
  beginPayment(delivered(), { healthCredits: 0, online: 0, cash: dueOf(delivered()) });
  // Long enough for the shipment to arrive and be paid for at the door.
  jest.advanceTimersByTime(20 * MINUTE);
  expect(dueOf(delivered())).toBe(0);
  // With nothing due, even a payment of zero is turned away, so the error comes from the closed
  // order and not from a wrong amount.
  expect(() => beginPayment(delivered(), { healthCredits: 0, cash: 0, online: 0 })).toThrow(
    'PAYMENT_ORDER_CLOSED',
  );
});

test('money for an order whose cancellation was asked for is refused, or goes back if the bank had it before', () => {
  const { account, patientId, save, place, details, ask } = customer('9705100063');
  save({ medicineOrderCartLineItems: lines({ [thermometer]: 2, [fromHub]: 1 }) });
  const { orders, paymentAttrs } = place().data!;
  const [first, second] = orders.map(({ orderAutoId }) => orderAutoId) as [number, number];
  const payment = () => paymentOrderOf(account, paymentAttrs.paymentOrderId)!;
  // Puts the whole sum due on one way of paying; the computed key comes last and replaces its
  // zero.
  const begin = (way: 'cash' | 'online') =>
    beginPayment(payment(), { healthCredits: 0, cash: 0, online: 0, [way]: dueOf(payment()) });
  begin('cash');
  // The customer changes from cash to online, which stays possible while nothing has been handed
  // over.
  begin('online');
  // The bank now holds the payment without having confirmed it, the state in which the
  // cancellation below arrives.
  finishPayment(payment(), 'pending', { type: 'UPI', method: 'UPI' });
  const page = { patientId, pageNo: 1, pageSize: 8 };
  const { pharmaOrders } = pharmacyOrders(null, page, { account, headers: new Headers() });
  const listed = pharmaOrders.find(({ orderAutoId }) => orderAutoId === first)!;
  const asked = { paymentStatus: 'PENDING', amountPaid: listed.estimatedAmount };
  // The history already shows the pending payment, with this order's part of it.
  expect(listed.PaymentOrdersPharma).toMatchObject(asked);
  const cancel = (orderNo: number) =>
    ask('Mutation', 'cancelMedicineOrderOMS', {
      medicineOrderCancelOMSInput: { orderNo, cancelReasonCode: 'CR21' },
    });
  jest.advanceTimersByTime(1.5 * MINUTE);
  expect(cancel(first)).toEqual({ orderStatus: 'CANCEL_REQUEST' });
  // The confirmation is still accepted after the cancellation was asked for, because the money has
  // been taken. It then goes back for that order.
  expect(finishPayment(payment(), 'success')).toBe('success');
  const { medicineOrderRefunds, medicineOrderPayments, estimatedAmount } = details(first);
  expect(medicineOrderRefunds).toMatchObject([{ refundAmount: estimatedAmount }]);
  expect(medicineOrderPayments).toMatchObject([{ paymentMode: 'UPI', amountPaid: estimatedAmount }]);
  // The shipment that nobody cancelled keeps its share of the payment.
  expect(details(second).medicineOrderRefunds).toEqual([]);

  // The other way round: here cash was chosen, the cancellation comes first, and an online payment
  // begun afterwards has to be refused.
  save({ medicineOrderCartLineItems: lines({ [thermometer]: 2 }) });
  const inCash = place().data!;
  const other = paymentOrderOf(account, inCash.paymentAttrs.paymentOrderId)!;
  beginPayment(other, { healthCredits: 0, online: 0, cash: dueOf(other) });
  jest.advanceTimersByTime(1.5 * MINUTE);
  cancel(inCash.orders[0]!.orderAutoId);
  expect(() => beginPayment(other, { healthCredits: 0, cash: 0, online: 500 })).toThrow(
    'PAYMENT_ORDER_CLOSED',
  );
});

test('what was paid at the door for a prescription comes back as health credits', () => {
  const { account, ask, patientId } = customer('9705100064');
  // A pickup needs a shop and no address. The lines of the order are not chosen here but come from
  // the patient's findings.
  const { orderAutoId } = ask<{ orderAutoId: number }>('Mutation', 'savePrescriptionMedicineOrderOMS', {
    prescriptionMedicineOMSInput: {
      patientId,
      medicineDeliveryType: 'STORE_PICKUP',
      shopId: 'VP500033',
      prescriptionImageUrl: 'https://files.example.com/b.jpg',
    },
  });
  const order = ordersOf(account).find(({ number }) => number === orderAutoId)!;
  // Adds the delivery by hand instead of waiting for it. This works because ordersOf hands out the
  // order that is kept, so the return sees the new event.
  order.events.push({ status: 'DELIVERED', at: Date.now() });
  const [line] = order.lines;
  const before = creditsOf(account).available;
  const returnLineItems = [{ medicineSku: line!.product.sku, quantity: 1, reasonCode: 'WRONG_QUANTITY' }];
  // The customer paid in cash, so the request itself says where the money should go.
  const request = { orderAutoId, refundType: 'COD', codPrefernce: 'HEALTH_CREDITS', returnLineItems };
  expect(ask('Mutation', 'saveReturnRequest', { returnPostOrderInput: request })).toMatchObject({
    status: 1,
  });
  jest.advanceTimersByTime(10 * MINUTE);
  // An order from a prescription has one piece per line, so the refund is that line's unit price.
  expect(creditsOf(account).available).toBeCloseTo(before + line!.unitPrice);
});

test('a return tells how far its refund has come, and leaves the cashback for what is kept', () => {
  const { account, save, place, details, ask } = customer('9805100063');
  save({ medicineOrderCartLineItems: lines({ [thermometer]: 2, [vitamins]: 1 }) });
  const { orders, paymentAttrs } = place().data!;
  const orderId = orders[0]!.orderAutoId;
  const purchase = purchaseOf(account, paymentAttrs.paymentOrderId)!;
  const [share] = purchase.shares;
  // Splits the share among three sources that add up to what it asks: of 600, an offer would bear
  // 50, credits 100 and the bank 450.
  const paid = paidBy({ offer: 50, credits: 100, bank: share!.asked - 150 });
  settle(purchase, upi, new Map([[share!, paid]]));
  // Lets the order arrive, since it is returned after its delivery.
  jest.advanceTimersByTime(10 * MINUTE);
  const cashback = details(orderId).totalCashBack;

  type Returnable = ReturnType<typeof getOrderReturnItemsDetails>;
  const { medicineOrderLineItems } = ask<Returnable>('Query', 'getOrderReturnItemsDetails', { orderId });
  // Two thermometers were ordered and one pack of vitamins, so the quantity picks the
  // thermometers.
  const { medicineSku } = medicineOrderLineItems.find(({ quantity }) => quantity === 2)!;
  const returnPostOrderInput = {
    orderAutoId: orderId,
    refundType: 'PREPAID',
    returnLineItems: [{ medicineSku, quantity: 2, reasonCode: 'WRONG_QUANTITY' }],
  };
  const { returnRequestID } = ask<ReturnType<typeof saveReturnRequest>>('Mutation', 'saveReturnRequest', {
    returnPostOrderInput,
  });
  const request = () =>
    ask<ReturnType<typeof getReturnRequestedDetails>>('Query', 'getReturnRequestedDetails', {
      returnRequestId: returnRequestID,
    });
  jest.advanceTimersByTime(6 * MINUTE);
  // Six minutes after the request the refund is under way, and at eight it is complete; the change
  // falls in between.
  expect(request().content).toBe('Your refund is on its way to you.');
  jest.advanceTimersByTime(2 * MINUTE);
  expect(request().content).toBe('Your refund is complete.');

  const [refund] = purchase.refunds;
  // The last message describes the refund in the same words that toldBack builds for it.
  expect(sentTo(account.mobile).at(-1)!.text).toContain(toldBack(refund));

  // The thermometers no longer count, so what remains is the cashback on the vitamins.
  const left = details(orderId).totalCashBack;
  expect(left).toBeLessThan(cashback);
  const before = creditsOf(account).earned;
  jest.advanceTimersByTime(4 * DAY);
  // The cashback is credited days later, and by then only for what was kept.
  expect(creditsOf(account).earned).toBeCloseTo(before + left, 2);
});

test('pays failed orders with a new payment and starts the membership that was bought along', () => {
  const { account, save, place, details } = customer('9711000003');
  // The membership is bought along with the thermometer, in the same cart and by the same payment.
  save({
    medicineOrderCartLineItems: lines({ [thermometer]: 1 }),
    subscription: {
      planPurchaseDetails: { planId: 'ORVANAPlan', subPlanId: 'orvana-3' },
      orvanaAddedToCart: true,
      subscriptionApplied: true,
    },
  });
  const first = place().data!;
  const { orderAutoId, estimatedAmount } = first.orders[0]!;
  const failed = purchaseOf(account, first.paymentAttrs.paymentOrderId)!;
  expect(estimatedAmount).toBe(failed.amount);
  settle(failed, { ...upi, status: 'TXN_FAILURE' });
  expect(details(orderAutoId).currentStatus).toBe('PAYMENT_FAILED');

  // Naming the failed payment makes a new one for the same orders.
  place(failed.paymentOrderId);
  // The answer to that second order was lost, so the application asks once more.
  const again = place(failed.paymentOrderId).data!;
  // The repeated request leads to the order from the beginning, whose number the customer already
  // knows.
  expect(again.orders[0]!.orderAutoId).toBe(orderAutoId);
  // Neither the failed payment nor the new, unpaid one may start the membership.
  expect(membershipOf(account)).toBeNull();
  const purchase = purchaseOf(account, again.paymentAttrs.paymentOrderId)!;
  settle(purchase, upi);
  expect(details(orderAutoId).currentStatus).toBe('ORDER_PLACED');
  expect(membershipOf(account)).toMatchObject({ subPlanId: 'orvana-3' });
  // The id of a purchase that is paid does not order anything again.
  expect(place(purchase.paymentOrderId)).toMatchObject({ status: false });
});

test('medicines cost no membership any more once another phone has bought one, nor do they after a failure', () => {
  const { account, save, place } = customer('9711000013');
  save({
    medicineOrderCartLineItems: lines({ [thermometer]: 1 }),
    subscription: {
      planPurchaseDetails: { planId: 'ORVANAPlan', subPlanId: 'orvana-3' },
      orvanaAddedToCart: true,
      subscriptionApplied: true,
    },
  });
  const { paymentOrderId } = place().data!.paymentAttrs;
  const due = (id: string) => dueOf(paymentOrderOf(account, id)!);
  // The membership in the cart makes up 199 of the sum, so this is what the medicines cost without
  // it.
  const price = due(paymentOrderId) - 199;
  // Begins another membership on the same account while the payment for the medicines is still
  // open.
  const joined = orderMembership(account, 'orvana-12').begin();
  // The open payment drops the plan by itself, without the cart being saved or placed again.
  expect(due(paymentOrderId)).toBeCloseTo(price);

  settle(purchaseOf(account, paymentOrderId)!, { ...upi, status: 'TXN_FAILURE' });
  const again = place(paymentOrderId).data!;
  expect(again.orders[0]!.estimatedAmount).toBeCloseTo(price);
  settle(purchaseOf(account, again.paymentAttrs.paymentOrderId)!, upi);
  // Compares the object itself: paying must leave the running membership in place and not start
  // the one from the cart.
  expect(membershipOf(account)).toBe(joined);
});

test('asks to read the cart again when its price has changed since', () => {
  const { save, place, account, ask, patientId } = customer('9805190000');
  save({ medicineOrderCartLineItems: lines({ [thermometer]: 2 }) });
  const year = 366 * 24 * 60 * MINUTE;
  // Sets the date without running the timers in between, enough to take the account beyond the end
  // of its membership.
  jest.setSystemTime(Date.now() + year);
  expect(membershipOf(account)).toBeNull();
  // The cart was last read at the member's price, so the customer is asked to look at it again
  // before paying another.
  expect(place()).toMatchObject({ status: false, refreshCart: true });
  // Reading the cart takes over the new price; the order that was refused a moment ago then goes
  // through.
  ask('Query', 'fetchCartV2', { patientId });
  expect(place()).toMatchObject({ status: true });
});

/**
 * Each row holds the end of the test's name, the change to the cart, and a part of the message
 * expected.
 */
const refusals: [string, Omit<CartChange, 'patientId'>, string][] = [
  ['nothing', {}, 'Your cart is empty.'],
  ['too little', { medicineOrderCartLineItems: lines({ MED1001: 1 }) }, 'Add items worth'],
  [
    'a medicine without its prescription',
    { medicineOrderCartLineItems: lines({ 'velora-metformin-500-mg-tablet-15-s': 10 }) },
    'prescription',
  ],
  [
    'what is not to be had there',
    {
      medicineOrderCartLineItems: lines({ 'tarnwell-digital-weighing-scale-1-piece': 1 }),
    },
    'Items are out of stock',
  ],
  [
    'a pin code without an address',
    { medicineOrderCartLineItems: lines({ [thermometer]: 2 }), address: { zipcode: '560038' } },
    'Please select a delivery address.',
  ],
];
test.each(refusals)('does not order %s', (_name, change, message) => {
  const { save, place } = customer('9711000005');
  // All rows share one number, so what an earlier one may have left is taken out before the
  // change.
  save({ medicineOrderCartLineItems: lines({ [thermometer]: 0, MED1001: 0 }) });
  save(change);
  // Reading the cart again would not help in these cases, so refreshCart is false, unlike after a
  // change of price.
  expect(place()).toMatchObject({
    status: false,
    refreshCart: false,
    message: { value: expect.stringContaining(message) },
  });
  // Empties the cart whatever the row has put in, including products that the line at the top does
  // not know.
  for (const { sku } of save({}).data.medicineOrderCartLineItems)
    save({ medicineOrderCartLineItems: lines({ [sku]: 0 }) });
});

test('a doctor calls whoever asks for it, also where a prescription is there', () => {
  const { save, place, details } = customer('9811000009');
  const consultOf = (prescriptionType: 'CONSULT' | 'UPLOADED') => {
    const items = lines({ 'velora-atorvastatin-10-mg-tablet-15-s': 3 });
    const cart = save({ medicineOrderCartLineItems: items, prescriptionType });
    // One prescription is there in both rounds, so the kind that was asked for decides on the
    // call.
    expect(cart.data.prescriptionDetails).toHaveLength(1);
    return details(place().data!.orders[0]!.orderAutoId).consultInfo;
  };
  expect(consultOf('UPLOADED')).toBeNull();
  expect(consultOf('CONSULT')).toMatchObject({ doctorName: expect.any(String) });
});

test('nobody is given medicines by a prescription that names another of the family', () => {
  const { account, save, place } = customer('9711000025');
  const [, husband] = account.people;
  // The person named by the uhid is what the cart compares with its patient; the address and file
  // id just differ with it.
  const prescriptionOf = (uhid: string | null | undefined) => ({
    prescriptionType: 'UPLOADED' as const,
    prescriptionDetails: [{ fileUrl: `https://files.test/${uhid}.pdf`, lumyxFileId: `of ${uhid}`, uhid }],
  });
  const medicine = lines({ 'velora-metformin-500-mg-tablet-15-s': 10 });
  save({ medicineOrderCartLineItems: medicine, ...prescriptionOf(husband!.uhid) });
  // The husband's prescription does not serve for the first person's medicine, and the message
  // says whose is needed.
  expect(place().message.value).toMatch('a prescription for Asha Rao');

  // Replaces the prescription in the same cart; the medicine stays in it.
  save(prescriptionOf(account.people[0]!.uhid));
  const { orders, paymentAttrs } = place().data!;
  settle(purchaseOf(account, paymentAttrs.paymentOrderId)!, upi);
  jest.advanceTimersByTime(10 * MINUTE);
  // The order keeps its own prescription after the cart has been emptied.
  expect(ordersOf(account).find(({ id }) => id === orders[0]!.id)!.prescriptions).toHaveLength(1);
  const { prescriptionDetails } = save({ medicineOrderCartLineItems: medicine }).data;
  // The next cart with this medicine gets the prescription from the earlier order without an
  // upload.
  expect(prescriptionDetails).toMatchObject([{ addedBy: 'AUTO_UPLOAD', meta: { patientName: 'Asha Rao' } }]);
});

test('no doctor calls once the medicine is gone that needed a prescription', () => {
  const { save, place, details } = customer('9711000022');
  const medicine = 'velora-metformin-500-mg-tablet-15-s';
  // The thermometers stay behind, so that there is still something to order once the medicine is
  // gone.
  const items = lines({ [medicine]: 1, [thermometer]: 2 });
  save({ medicineOrderCartLineItems: items, prescriptionType: 'CONSULT' });
  const { data } = save({ medicineOrderCartLineItems: lines({ [medicine]: 0 }) });
  // The wish for a call was saved with the cart, but falls away with the last product that needed
  // it.
  expect(data.prescriptionType).toBe('NA');
  expect(details(place().data!.orders[0]!.orderAutoId).consultInfo).toBeNull();
});

test('an order keeps the address to which it was placed', () => {
  const { account, patientId, save, place, details } = customer('9711000023');
  save({ medicineOrderCartLineItems: lines({ [thermometer]: 2 }) });
  const { orderAutoId } = place().data!.orders[0]!;
  // Copied, because a record that shared its address with the account would change along and the
  // comparison would prove nothing.
  const before = { ...details(orderAutoId).medicineOrderAddress! };
  const context = { account, headers: new Headers() };
  const { addressList } = getPatientAddressList(null, { patientId }, context);
  const given = { id: before.id, addressLine1: 'New house' };
  updatePatientAddress(null, { UpdatePatientAddressInput: given }, context);
  // Shows that the change did reach the address book, so the order's unchanged address means
  // something.
  expect(addressList.find(({ id }) => id === before.id)!.addressLine1).toBe('New house');
  expect(details(orderAutoId).medicineOrderAddress).toEqual(before);
});

test('a cancelled shipment is ordered again without the one that is on its way', () => {
  const { account, save, place, ask } = customer('9711000024');
  save({ medicineOrderCartLineItems: lines({ [thermometer]: 2, [fromHub]: 1 }) });
  const { orders, paymentAttrs, transactionId } = place().data!;
  settle(purchaseOf(account, paymentAttrs.paymentOrderId)!, upi);
  // One of the two shipments is cancelled; the transaction id below stands for both.
  const input = { orderNo: orders[0]!.orderAutoId, cancelReasonCode: 'CR21' };
  ask('Mutation', 'cancelMedicineOrderOMS', { medicineOrderCancelOMSInput: input });
  expect(ask('Mutation', 'pharmaReOrder', { transactionId })).toEqual({ success: true, isCart: true });
  // The cart holds just the lines of the cancelled order, not the product that is still on its
  // way.
  expect(save({}).data.medicineOrderCartLineItems.map(({ sku }) => sku)).toEqual(
    ordersOf(account)
      .find(({ id }) => id === orders[0]!.id)!
      .lines.map(({ product }) => product.sku),
  );
});

test('lists cash with the ways to pay also where an order is too small for it, and says why', () => {
  const { account, save, place } = customer('9805100067');
  const cheap = products.find(
    ({ needsPrescription, sellingPrice: price }) => !needsPrescription && price < 90,
  )!;
  // Rounded up, so that the cart is worth at least 150: at a price of 40 that takes 4 pieces, 160
  // in all, still below the 200 that cash needs.
  save({ medicineOrderCartLineItems: lines({ [cheap.sku]: Math.ceil(150 / cheap.sellingPrice) }) });
  const { isCodEligible, codMessage, paymentOrderId } = place().data!.paymentAttrs;
  expect([isCodEligible, codMessage]).toEqual([false, expect.stringContaining('from ₹200')]);
  const context = { account, headers: new Headers({ host: 'localhost' }) };
  const asked = { payment_order_id: paymentOrderId, prepaid_amount: 150 };
  const modes = getPaymentMethodsV3(null, asked, context).all_payment_modes;
  // Cash stays in the list and open although this order may not use it; the refusal and its reason
  // come with the placed order.
  expect(modes).toContainEqual(expect.objectContaining({ name: 'COD', state: 'OPEN' }));
});
