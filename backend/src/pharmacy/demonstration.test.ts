/*
 * Calls the pharmacy's resolvers directly, with no server between, to check what the demonstration
 * accounts show and which rules hold for them. Tests that need an account get it from customer(),
 * which turns a mobile number into a context and hands back functions bound to it; the others go
 * straight to the catalogue or to the delivery times. The numbers are part of the expectations,
 * since the account behind a number decides which orders and what kind of day a test sees. Carts
 * and orders keep their state between calls, so the order of calls within a test matters.
 */
import { accountOf } from '../core/accounts.ts';
import type { Context } from '../core/context.ts';
import { DAY, MINUTE } from '../core/dates.ts';
import type { answerOf } from './cartAnswer.ts';
import { productOf, products } from './catalogue.ts';
import { prescriptionArrival } from './delivery.ts';
import { pharmacy } from './index.ts';
import type { orderRecord } from './orderRecord.ts';
import { pageRecord } from './records.ts';

/**
 * The orders are read once, when this is called. A test that changes an order has to ask again to
 * see the change, as the one about the pickup does.
 */
function customer(mobile: string) {
  const context: Context = { account: accountOf(mobile), headers: new Headers() };
  const patientId = context.account!.people[0]!.id;
  // The type argument is a mere cast: nothing checks the shape of an answer. Results are used
  // without await, so the resolvers asked for here have to answer synchronously.
  const ask = <Answer>(kind: 'Query' | 'Mutation', field: string, given: object) =>
    pharmacy[kind]![field]!(null, given, context) as Answer;
  // Names a single line in each call. Lines saved earlier stay in the cart, which the test about
  // verified prescriptions relies on.
  const save = (medicineSKU: string, quantity: number) =>
    ask<ReturnType<typeof answerOf>>('Mutation', 'saveCartV2', {
      cartInputV2: { patientId, medicineOrderCartLineItems: [{ medicineSKU, quantity }] },
    });
  const { medicineOrdersList: orders } = ask<{ medicineOrdersList: ReturnType<typeof orderRecord>[] }>(
    'Query',
    'getMedicineOrdersOMSList',
    { patientId },
  );
  return { patientId, ask, save, orders };
}

test('past orders show every way that an order can go', () => {
  const { orders, ask } = customer('9811100001');
  // Takes the first two orders that were split. They have to be the two halves of one transaction,
  // so another split order ahead of them in the history would break this.
  const [first, second] = orders.filter(({ meta }) => meta.totalShipments === 2);
  expect(first!.transactionId).toBe(second!.transactionId);
  expect(orders).toContainEqual(
    expect.objectContaining({ currentStatus: 'READY_AT_STORE', deliveryType: 'STORE_PICKUP' }),
  );
  expect(orders).toContainEqual(
    expect.objectContaining({ orderType: 'UPLOAD_PRESCRIPTION', deliveryType: 'HOME_DELIVERY' }),
  );

  const parcel = orders.find(({ currentStatus }) => currentStatus === 'SHIPPED')!;
  expect(parcel.medicineOrderShipments).toMatchObject([{ trackingProvider: 'Dravelo Express' }]);

  const returned = orders.find(({ currentStatus }) => currentStatus === 'RETURN_REFUND_INITIATED')!;
  expect(returned.medicineOrderRefunds).toMatchObject([{ refundStatus: 'REFUND_REQUEST_RAISED' }]);
  // The id of the return is not part of the order, so it is looked up by the order's number first
  // and then used to ask for the return itself.
  const { returnRequestId } = ask<{ returnRequestId: string }>('Query', 'getOrderReturnItemsDetails', {
    orderId: returned.orderAutoId,
  });
  expect(ask('Query', 'getReturnRequestedDetails', { returnRequestId })).toMatchObject({
    content: 'Your refund is on its way to you.',
  });
});

test('an order is fetched some minutes after its store was told, and then over', () => {
  const { orders, ask } = customer('9811100007');
  const { orderAutoId } = orders.find(({ currentStatus }) => currentStatus === 'READY_AT_STORE')!;
  ask('Mutation', 'alertMedicineOrderPickup', { alertMedicineOrderPickupInput: { orderId: orderAutoId } });
  // The spy still calls through to the real clock while its argument is worked out, so time stands
  // still at three minutes from now. Nothing else happens between the alert and the query: the new
  // status has to follow from the clock.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3 * MINUTE);
  expect(ask('Query', 'getMedicineOrderOMSDetailsWithAddress', { orderAutoId })).toMatchObject({
    medicineOrderDetails: { currentStatus: 'PICKEDUP' },
    orderCancellationAllowedDetails: { cancellationAllowed: false, message: '' },
  });
  // Gives the real clock back, so that the frozen time does not reach later tests.
  clock.mockRestore();
});

test('on a bad day orders end without a delivery, and what was paid for them goes back', () => {
  const { orders, ask } = customer('9899900007');
  const came = ['CANCELLED', 'RETURN_INITIATED', 'LOST'].map((status) => {
    const order = orders.find(({ currentStatus }) => currentStatus === status)!;
    // The whole order serves as the arguments, because it carries orderAutoId under the name that
    // the query takes.
    expect(ask('Query', 'getMedicineOrderOMSDetailsWithAddress', order)).toMatchObject({
      tatBreached: false,
      orderCancellationAllowedDetails: { cancellationAllowed: false, message: '' },
    });
    // One true stands for a single refund of the full amount, an empty list for no refund at all.
    // A refund of a part would give false.
    return order.medicineOrderRefunds.map(({ refundAmount }) => refundAmount === order.estimatedAmount);
  });
  // Nothing was paid yet for the one that was to be paid at the door.
  expect(came).toEqual([[true], [], [true]]);
});

test('a bill that differs from the order says what changed, and the difference comes back', () => {
  const { orders } = customer('9811100002');
  // An item that was billed but never ordered marks the one order whose bill went through all the
  // changes.
  const order = orders.find(({ billedItems }) => billedItems.some(({ orderedQty }) => !orderedQty))!;
  // Goes by position: the sample order has to keep its items in this sequence.
  const [scarce, dearer, missing, added] = order.billedItems;
  expect(scarce).toMatchObject({ orderedQty: 2, billedQty: 1 });
  expect(dearer!.billedMrp).toBeGreaterThan(dearer!.orderedMrp);
  expect([missing!.billedQty, added!.orderedQty]).toEqual([0, 0]);
  const { billDetails, itemDetails } = order.medicineOrderShipments[0]!.medicineOrderInvoice[0]!;
  const { invoiceValue } = JSON.parse(billDetails) as { invoiceValue: number };
  // Compared loosely because the amounts are fractions in floating point. An estimate of 500 and
  // an invoice of 420 would have to give back 80.
  expect(order.medicineOrderRefunds[0]!.refundAmount).toBeCloseTo(order.estimatedAmount - invoiceValue);
  // The lengths of the arrays have to match as well, so the empty objects state that exactly three
  // lines were invoiced.
  expect(JSON.parse(itemDetails)).toMatchObject([{ issuedQty: 1, mou: 10 }, {}, {}]);
});

test('on a bad day the pharmacy near by names no time of delivery', () => {
  const tatFor = (mobile: string) =>
    customer(mobile).save('velora-paracetamol-500-mg-tablet-15-s', 1).data.medicineOrderCartLineItems[0]!.tat;
  expect(tatFor('9899900008')).toBeNull();
  // The counterpart with the same product and quantity: it shows that the missing time comes from
  // the account and not from the medicine.
  expect(tatFor('9811100008')).not.toBeNull();
});

test('a prescription that was verified before comes along, unless it covers only a part of the cart', () => {
  const { save } = customer('9811100003');
  const attached = (sku: string, quantity: number) =>
    save(sku, quantity).data.prescriptionDetails.map(({ addedBy }) => addedBy);
  // The three calls build on one another. The covered medicine alone brings the prescription, a
  // second one that it does not cover takes it away, and quantity 0 removes that second line, so
  // the prescription returns.
  expect(attached('velora-atorvastatin-10-mg-tablet-15-s', 1)).toEqual(['AUTO_UPLOAD']);
  expect(attached('velora-metformin-500-mg-tablet-15-s', 1)).toEqual([]);
  expect(attached('velora-metformin-500-mg-tablet-15-s', 0)).toEqual(['AUTO_UPLOAD']);
});

test('a prescription that is sent twice is ordered once, to where it was asked for', () => {
  const { ask, patientId } = customer('9811100004');
  const order = () =>
    ask<{ orderAutoId: number }>('Mutation', 'savePrescriptionMedicineOrderOMS', {
      prescriptionMedicineOMSInput: {
        patientId,
        medicineDeliveryType: 'HOME_DELIVERY',
        shopId: 'VP500033',
        patinetAddressId: ask<{ data: { address: { id: string } } }>('Query', 'fetchCartV2', { patientId })
          .data.address.id,
        prescriptionImageUrl: 'https://files.example.com/a.jpg',
      },
    }).orderAutoId;
  const number = order();
  // The same input gives the same number, so the repeated request has to be recognised and not
  // stored as a new order.
  expect(order()).toBe(number);
  // A shop was named too, yet the order stays a delivery to the door: the type that was asked for
  // decides.
  expect(ask('Query', 'getMedicineOrderOMSDetailsWithAddress', { orderAutoId: number })).toMatchObject({
    medicineOrderDetails: { deliveryType: 'HOME_DELIVERY' },
  });
});

test('a family of sizes and packs has one product for each combination', () => {
  const pants = pageRecord(productOf('kesvara-adult-diaper-pants-m-10')!).multi_variants_products!;
  expect(pants.attributes.map(({ label }) => label)).toEqual(['size', 'pack_size']);
  // Each key joins two numbers with an underscore, so two sizes in two packs make four keys.
  // Sorting keeps the test independent of their order.
  expect(Object.keys(pants.products).toSorted()).toEqual(['1_1', '1_2', '2_1', '2_2']);
  const lotion = pageRecord(productOf('kesvara-moisturising-lotion-200-ml')!);
  expect(lotion).toMatchObject({ pack_size: '200', unit_of_measurement: 'ml' });
  expect(lotion.multi_variants_products!.attributes[0]!.values[0]!.label).toBe('200');
});

test('what is sold in stores alone does not get into a cart', () => {
  const { save } = customer('9811100005');
  const { sku } = products.find(({ sellOnline }) => !sellOnline)!;
  const { data, message } = save(sku, 1);
  // The line is left out and the answer explains why; saving does not throw.
  expect(data.medicineOrderCartLineItems).toEqual([]);
  expect(message.value).toBe('Some of the medicines are not sold online.');
});

test('an address that is on no map is to be completed before anything is sent there', () => {
  const { ask, patientId, orders } = customer('9811100006');
  const addresses = orders[0]!.patient().addressList;
  const { id } = addresses.find(({ latitude }) => latitude === null)!;
  const cartInputV2 = { patientId, address: { id } };
  const complaint = { message: { value: expect.stringMatching(/^Please update the address details/) } };
  expect(ask('Mutation', 'saveCartV2', { cartInputV2 })).toMatchObject(complaint);
  const lines = [{ medicineSKU: 'tarnwell-pulse-oximeter-1-piece', quantity: 1 }];
  // No address is given this time. The one saved above has to stay in the cart for the order below
  // to meet the same complaint.
  ask('Mutation', 'saveCartV2', { cartInputV2: { patientId, medicineOrderCartLineItems: lines } });
  const medicineOrderInput = { patientId, cartType: 'CART_ORDER' };
  expect(ask('Mutation', 'saveMedicineOrderV4', { medicineOrderInput })).toMatchObject(complaint);
});

test('an order by prescription takes days to some cities', () => {
  // The plus sign turns each arrival into a number, which can then be subtracted and compared with
  // DAY.
  const [hyderabad, bengaluru, mysuru] = ['500033', '560038', '570017'].map(
    (one) => +prescriptionArrival(one),
  );
  expect(bengaluru! - hyderabad!).toBeGreaterThan(DAY);
  expect(mysuru).toBeGreaterThan(bengaluru!);
});
