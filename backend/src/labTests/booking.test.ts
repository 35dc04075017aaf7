/*
 * Takes lab test bookings through their whole course with the application's own GraphQL calls:
 * finding a time, booking, paying, moving, changing and cancelling. The helpers follow that order:
 * familyOf signs in and finds patients and an address, slotsOn offers times, book makes one order
 * for each patient, and payOnline settles them. Orders, slots and payments live in the backend, so
 * the steps of a test build on one another and cannot be rearranged. After a step the tests read
 * the order or payment again instead of relying on what an earlier call returned.
 */
import { signInForTests } from '../../../jest/signIn';
import { validateConsultCoupon } from '@/api/coupons';
import { settings } from '@/config/settings';
import { fetchPatientAddressList } from '@/graphql/calls/account';
import {
  diagnosticCancelOrder,
  diagnosticOrderDetails,
  diagnosticRescheduleOrder,
  diagnosticSaveBookHcCollectionV2,
  fetchOrderLevelStatus,
  getDiagnosticsOrder,
  processDiagnosticsCODOrderV2,
  saveModifyOrder,
} from '@/graphql/calls/labTestOrders';
import {
  diagnosticGetCustomizedSlotsV2,
  diagnosticServiceability,
  getDiagnosticsByItemIdCityId,
  getDiagnosticWidgetPricing,
  getReportTAT,
} from '@/graphql/calls/labTests';
import { createInternalOrder, getDiagnosticRefundOrders } from '@/graphql/calls/payments';
import { addPrescriptionsRecords, getPatientLumyxMedicalRecordsApi } from '@/graphql/calls/records';
import type { VeloraClient } from '@/graphql/client/client';
import { SAVE_PATIENT_ADDRESS } from '@/graphql/documents/account/addresses';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import { MOCK_NETBANKING_PAYMENT, MOCK_TRANSACTION_STATUS } from '@/graphql/documents/payments/instruments';
import { CREATE_AND_UPDATE_ORDER } from '@/graphql/documents/payments/orders';

/**
 * Gives a date such as 2030-01-31, because en-CA writes year, month and day in that order. It is
 * the local date of the machine that runs the tests; 2 days ahead means adding 172,800,000
 * milliseconds to now.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toLocaleDateString('en-CA');

/**
 * The tests take patients from people by position, so the order in which the backend lists them
 * matters: the third, for example, is the child. The address is the first one listed for the first
 * patient. Whatever is absent becomes an empty string, and a broken setup then shows only in a
 * later call.
 */
async function familyOf(mobile: string) {
  const { client } = await signInForTests(mobile);
  const { data } = await client.query({ query: GET_PATIENTS_MOBILE, variables: { mobileNumber: mobile } });
  const people = (data.getPatientByMobileNumber?.patients ?? []).map((one) => one?.id ?? '');
  const list = await fetchPatientAddressList(client, people[0] ?? '');
  const addressId = list.data.getPatientAddressList?.addressList?.[0]?.id ?? '';
  return { client, mobile, people, addressId };
}
type Family = Awaited<ReturnType<typeof familyOf>>;

const serviceability = { cityID: 9, stateID: 36 };
/**
 * One patient with one test and no discount, as mrp equals price. The price has to be the one the
 * backend reckons with, or the booking is answered with refreshCart instead of an order.
 */
const testFor = (patientID: string, itemId: number, price: number) => ({
  patientID,
  totalPrice: price,
  lineItems: [{ itemId, price, mrp: price, groupPlan: 'ALL' as const }],
});
/**
 * Taken from the third parameter of the slot call, so that the visits built here fit both that
 * call and the booking.
 */
type Visit = NonNullable<Parameters<typeof diagnosticGetCustomizedSlotsV2>[2]>[number];

/**
 * Passing orderId asks for times to which an existing order can move. An answer without slots
 * gives an empty list, and the callers that take the first entry then go on with an empty time.
 */
async function slotsOn({ client, addressId }: Family, date: string, visits: Visit[], orderId?: string) {
  const address = { patientAddressID: addressId };
  const { data } = await diagnosticGetCustomizedSlotsV2(
    client,
    address,
    visits,
    0,
    date,
    serviceability,
    orderId,
  );
  // Slots at an extra price are left out, because book and move declare each slot as unpaid and
  // the expected amounts contain no such price.
  return (data.getCustomizedSlotsv2?.available_slots ?? [])
    .filter(({ isPaidSlot }) => !isPaidSlot)
    .map(({ slotDetail }) => slotDetail?.slotDisplayTime ?? '');
}

/**
 * Returns one entry for each patient, in the order of visits. A patient who cannot be booked comes
 * back with status false and a reason, without an exception, so the tests can compare all entries
 * at once.
 */
async function book(
  { client, addressId }: Family,
  date: string,
  time: string,
  visits: Visit[],
  couponCode?: string,
) {
  const { data } = await diagnosticSaveBookHcCollectionV2(client, {
    patientAddressID: addressId,
    patientObjWithLineItems: visits,
    selectedDate: date,
    slotInfo: { slotDetails: { slotDisplayTime: time, internalSlots: [time] }, paidSlot: false },
    serviceability,
    couponCode,
    bookingSource: 'MOBILE',
    deviceType: 'ANDROID',
  });
  return data.saveDiagnosticBookHCOrderv2?.patientsObjWithOrderIDs ?? [];
}

/**
 * Runs the payment in four steps, each of which needs what the one before returned or prepared:
 * the internal order gives the payment id, the split is stored under it, the bank payment gives
 * the transaction id, and the last call decides how that transaction ends. Anything with an
 * orderID, an amount and a patient can be paid, so it also serves for a change to an order.
 */
async function payOnline(
  client: VeloraClient,
  booked: Pick<Awaited<ReturnType<typeof book>>[number], 'orderID' | 'amount' | 'patientID'>[],
  status: 'SUCCESS' | 'FAILED' = 'SUCCESS',
) {
  const diagnostics = booked.map(({ orderID, amount, patientID }) => ({
    order_id: orderID ?? '',
    amount,
    patient_id: patientID,
  }));
  // For orders of 140 and 300 this is 440. The whole of it is declared as prepaid below, with no
  // credits and no cash.
  const total = booked.reduce((sum, { amount }) => sum + (amount ?? 0), 0);
  const internal = await createInternalOrder(client, { orders: { diagnostics }, total_amount: total });
  const paymentId = internal.data.createOrderInternal?.payment_order_id ?? '';
  const split = { health_credits_used: 0, cash_to_collect: 0, prepaid_amount: total };
  await client.mutate({
    mutation: CREATE_AND_UPDATE_ORDER,
    variables: { order_input: { payment_order_id: paymentId, ...split } },
  });
  const payment = await client.mutate({
    mutation: MOCK_NETBANKING_PAYMENT,
    variables: { netbankingPayment: { order_id: paymentId, payment_method: 'NB_VARA' } },
  });
  const txn_id = payment.data.netbankingPayment?.txn_id ?? '';
  // Only here does the payment succeed or fail. With FAILED the earlier steps are the same, so the
  // order has a payment but no money.
  await client.mutate({ mutation: MOCK_TRANSACTION_STATUS, variables: { status, txn_id } });
  return { paymentId, total };
}

/**
 * Asks the backend each time, so the result shows the state after the latest step.
 */
const orderOf = async (client: VeloraClient, id: string | null | undefined) =>
  (await diagnosticOrderDetails(client, id ?? '')).data.getDiagnosticOrderDetails?.ordersList;

test('tests for two are booked, paid, moved three times, and one of them cancelled', async () => {
  const family = await familyOf('9713000001');
  const { client, mobile, people } = family;
  const [asha = '', rohan = ''] = people;
  const visits = [testFor(asha, 102, 90), testFor(rohan, 101, 300)];
  const [time = ''] = await slotsOn(family, inDays(2), visits);
  // The tests cost 90 + 300 = 390, which is below five hundred. The first order therefore bears
  // the charge, 90 + 50 = 140, and the second stays at 300.
  const booked = await book(family, inDays(2), time, visits);
  // The visit costs fifty rupees below five hundred, once for both.
  expect(booked.map(({ status, amount }) => [status, amount])).toEqual([
    [true, 140],
    [true, 300],
  ]);
  const listed = async () =>
    (await getDiagnosticsOrder(client, mobile, 10, 1)).data.getDiagnosticOrdersListByMobile?.ordersList;
  // An order that is booked but not yet paid does not show in the user's list.
  expect(await listed()).toEqual([]);

  const { paymentId } = await payOnline(client, booked);
  const [first, second] = booked;
  // The list has the later order first. Both name the first as their parent, which is why a move
  // by the parent's id below takes both along.
  expect(await listed()).toEqual(
    [second, first].map((one) =>
      expect.objectContaining({
        id: one?.orderID,
        parentOrderId: first?.orderID,
        orderStatus: 'PICKUP_REQUESTED',
        paymentType: 'ONLINE_PAYMENT',
      }),
    ),
  );

  // The id of the first order goes with the request, as these times are for moving and not for a
  // new booking.
  const offered = async (day: number) =>
    (await slotsOn(family, inDays(day), visits, first?.orderID ?? ''))[0] ?? '';
  const move = async (day: number, other: string) => {
    const slot = { slotDetails: { slotDisplayTime: other, internalSlots: [other] }, paidSlot: false };
    const reason = 'I am not available at location';
    const parentId = first?.orderID ?? '';
    const { data } = await diagnosticRescheduleOrder(
      client,
      parentId,
      slot,
      inDays(day),
      '',
      reason,
      'MOBILE',
    );
    return data.rescheduleDiagnosticsOrderv2;
  };
  // Asked for once: others who book meanwhile change which time is offered first.
  const third = await offered(3);
  expect(await move(3, third)).toMatchObject({ status: true, rescheduleCount: 1 });
  // The same time again is refused without being counted: the next successful move has the count
  // 2, not 3.
  expect(await move(3, third)).toMatchObject({ status: false, message: 'SLOT_ALREADY_BOOKED' });
  expect(await move(4, await offered(4))).toMatchObject({ status: true, rescheduleCount: 2 });
  expect(await move(5, await offered(5))).toMatchObject({ status: true, rescheduleCount: 3 });
  // Three moves are allowed. The fourth is refused by an exception, not by status false, and so
  // needs rejects.
  await expect(move(4, await offered(4))).rejects.toThrow('RESCHEDULE_COUNT_EXCEEDED');
  // Reads the second order although the moves named only the first. Day 5 also shows that the
  // refused move to day 4 changed nothing.
  const moved = new Date((await orderOf(client, second?.orderID))?.slotDateTimeInUTC ?? '');
  expect(moved.toLocaleDateString('en-CA')).toBe(inDays(5));

  // Named twice it is still cancelled, and paid back, once.
  const orderIds = [second?.orderID ?? '', second?.orderID ?? ''];
  const cancellation = { orderIds, patientId: rohan, reason: 'Changed my mind' };
  const cancelled = await diagnosticCancelOrder(client, { ...cancellation, allowCancellationRequest: true });
  expect(cancelled.data.cancelDiagnosticOrdersv2?.status).toBe(true);
  // Cancelling one patient's order must leave the other's visit in place.
  expect((await orderOf(client, first?.orderID))?.orderStatus).toBe('PICKUP_REQUESTED');
  const history = await fetchOrderLevelStatus(client, second?.orderID ?? '');
  expect(history.data.getHCOrderFormattedTrackingHistory?.statusHistory?.at(-1)).toMatchObject({
    orderStatus: 'ORDER_CANCELLED',
    attributes: { refund: [{ amount: 300 }] },
  });
  // The array has to match in length, so a second refund for the order named twice would fail
  // here. The amount is 300 because the charge of 50 belongs to the other order.
  const { data: payment } = await getDiagnosticRefundOrders(client, paymentId);
  expect(payment.data.getOrderInternal?.refunds).toMatchObject([{ amount: 300 }]);
  // The local backend keeps the messages it would send and lists them by mobile number; the newest
  // is last. The pattern ends with the sentence about the money, so nothing may follow it.
  const outbox = await fetch(`${settings.localBackend}/dev/outbox?mobile=${family.mobile}`);
  const sent = (await outbox.json()) as { text: string }[];
  expect(sent.at(-1)!.text).toMatch(/your order #\d+ is cancelled\. ₹300 is on its way back to you\.$/);
});

test('the charge for a visit passes to whoever is still visited, and goes back with the last of them', async () => {
  const family = await familyOf('9713000041');
  const { client, people } = family;
  const [asha = '', rohan = ''] = people;
  const visits = [testFor(asha, 102, 90), testFor(rohan, 101, 300)];
  const [time = ''] = await slotsOn(family, inDays(4), visits);
  const booked = await book(family, inDays(4), time, visits);
  const { paymentId } = await payOnline(client, booked);
  // Reads both orders anew, in the order in which they were booked, so index 0 is the one that
  // bears the charge at first.
  const totals = async () => {
    const orders = await Promise.all(booked.map(({ orderID }) => orderOf(client, orderID)));
    return orders.map((order) => order?.totalPrice);
  };
  // The same index serves for booked and people, which works because visits lists the patients in
  // the order of people.
  const cancel = (index: number) =>
    diagnosticCancelOrder(client, {
      orderIds: [booked[index]?.orderID ?? ''],
      patientId: people[index],
      reason: 'Changed my mind',
      allowCancellationRequest: true,
    });
  expect(await totals()).toEqual([140, 300]);
  // Removes the test for 90 and frees the charge of 50. The other order takes it over and rises
  // from 300 to 350.
  await cancel(0);
  // Whoever is still visited reads what the visit costs.
  expect(await totals()).toEqual([90, 350]);
  // Must come after the first cancellation, since this one has to return the charge as well: 90 +
  // 350 = 440, exactly what was paid.
  await cancel(1);
  const { data: payment } = await getDiagnosticRefundOrders(client, paymentId);
  const refunds = payment.data.getOrderInternal?.refunds ?? [];
  // Adds up all refunds, so it does not matter into how many parts the money is split.
  expect(refunds.reduce((sum, refund) => sum + (refund?.amount ?? 0), 0)).toBe(440);
});

test('a test joins an order that is paid in cash once that is confirmed', async () => {
  const family = await familyOf('9713000002');
  const { client } = family;
  const [asha = ''] = family.people;
  const [time = ''] = await slotsOn(family, inDays(2), []);
  const [booked] = await book(family, inDays(2), time, [testFor(asha, 101, 300)]);
  const orderID = booked?.orderID ?? '';
  const confirm = async () =>
    (await processDiagnosticsCODOrderV2(client, [{ orderID }])).data.wrapperProcessDiagnosticHCOrderCOD
      ?.result;
  expect(await confirm()).toMatchObject([{ status: true }]);
  // Sends the full list that the order should have, the test already booked and the new one, and
  // not just the addition.
  const add = async (itemId: number, price: number) =>
    (
      await saveModifyOrder(client, {
        orderId: orderID,
        items: [
          { itemId: 101, price: 300, groupPlan: 'ALL' },
          { itemId, price, groupPlan: 'ALL' },
        ],
      })
    ).data.saveModifyDiagnosticOrder;
  // Package 201 and test 101 overlap, so they cannot stand in one order. The answer names what to
  // keep and what to drop and leaves the order as it was.
  expect(await add(201, 1999)).toMatchObject({
    status: false,
    attributes: { conflictedItems: [{ itemToKeep: [201], itemsWithConflicts: [101] }] },
  });
  // Test 113 costs 480, so a price of 100 counts as outdated and the user is asked to refresh the
  // cart. The same request with the right price is accepted next.
  expect(await add(113, 100)).toMatchObject({ status: false, attributes: { refreshCart: true } });
  const change = await add(113, 480);
  expect(change).toMatchObject({ status: true });
  // The change has an id of its own and is paid by itself: only the 480 for the added test, not
  // the whole order.
  await payOnline(client, [{ orderID: change?.orderId ?? '', amount: 480, patientID: asha }], 'FAILED');
  const history = await fetchOrderLevelStatus(client, orderID);
  expect(history.data.getHCOrderFormattedTrackingHistory?.statusHistory?.at(-1)).toMatchObject({
    orderStatus: 'ORDER_MODIFIED',
    subStatus: 'PAYMENT_FAILED',
  });
  // After the failed payment the order still has its single original test; the addition is not
  // part of it until it is settled.
  expect((await orderOf(client, orderID))?.diagnosticOrderLineItems).toHaveLength(1);
  // Confirming in cash again accepts the waiting change without another request for it.
  expect(await confirm()).toMatchObject([{ status: true }]);
  // 300 + 480 for the tests and 50 for the visit make 830. The charge stays although the tests now
  // come to more than five hundred. editOrderID tells which line came with the change; the
  // original one has none.
  expect(await orderOf(client, orderID)).toMatchObject({
    totalPrice: 830,
    paymentType: 'COD',
    orderStatus: 'PICKUP_REQUESTED',
    diagnosticOrderLineItems: [{ editOrderID: null }, { editOrderID: change?.orderId }],
    diagnosticOrderPaymentLinks: null,
  });
});

test('what waits for the collector can be paid online, also for whoever is left when one of the family cancels', async () => {
  const family = await familyOf('9713000031');
  const { client, people } = family;
  const [time = ''] = await slotsOn(family, inDays(2), []);
  // The same test for two comes to 600, above five hundred, so no charge for the visit enters the
  // sums below.
  const visits = people.slice(0, 2).map((id) => testFor(id, 101, 300));
  const booked = await book(family, inDays(2), time, visits);
  const [first = '', second = ''] = booked.map(({ orderID }) => orderID ?? '');
  // Both orders are confirmed for cash first, because the link is an offer to replace money that
  // the collector would otherwise take.
  await processDiagnosticsCODOrderV2(client, [{ orderID: first }, { orderID: second }]);
  const link = async () => (await orderOf(client, first))?.diagnosticOrderPaymentLinks;
  expect(await link()).toMatchObject({ paymentLinkMessage: 'Pay online instead of cash' });
  const cancelled = { orderIds: [second], patientId: people[1], reason: 'Changed my mind' };
  // Looks up the payment id of the remaining order on each call, so the check holds even if the
  // cancellation were to give that order another payment.
  const payment = async () => {
    const paymentId = (await orderOf(client, first))?.paymentOrderId;
    const { data } = await getDiagnosticRefundOrders(client, String(paymentId));
    return data.data.getOrderInternal;
  };
  expect(await payment()).toMatchObject({ total_amount: 600 });
  await diagnosticCancelOrder(client, { ...cancelled, allowCancellationRequest: true });
  expect(await link()).toMatchObject({ paymentLinkMessage: 'Pay online instead of cash' });
  // What is left to pay falls from 600 to 300, the price of the one remaining test, with no charge
  // for the visit added. The cancelled order is still listed under the payment.
  expect(await payment()).toMatchObject({
    total_amount: 300,
    // A payment is refused if any of its orders refuses it.
    DiagnosticsPaymentDetails: { ordersList: [{ allowPayment: true }, { allowPayment: true }] },
  });
});

test('members pay their prices, less what the coupon service reckoned', async () => {
  const family = await familyOf('9813000004');
  const [asha = ''] = family.people;
  const { idToken } = await signInForTests(family.mobile);
  const diagnostics = [
    { testId: 104, mrp: 900, specialPrice: 553, quantity: 1 },
    { testId: 101, mrp: 400, specialPrice: 255, quantity: 1 },
  ];
  // The bill is the sum of the member prices, 553 + 255 = 808.
  const request = { mobile: family.mobile, coupon: 'TESTS15', billAmount: 808, diagnostics };
  const { data } = await validateConsultCoupon(request, idToken);
  const reckoned = (data.response?.diagnostics ?? []) as { testId: number; discountAmt: number }[];
  // Pairs the answer with the request by position, so the service has to return the tests in the
  // order in which they were sent. Rounding to a tenth removes the remainders that subtracting
  // decimals leaves behind.
  const lineItems = reckoned.map(({ testId, discountAmt }, at) => ({
    itemId: testId,
    price: Math.round(((diagnostics[at]?.specialPrice ?? 0) - discountAmt) * 10) / 10,
    couponDiscAmount: discountAmt,
    groupPlan: 'ORVANA' as const,
  }));
  const [time = ''] = await slotsOn(family, inDays(6), []);
  const visit = { patientID: asha, totalPrice: 0, lineItems };
  const [booked] = await book(family, inDays(6), time, [visit], 'TESTS15');
  expect(booked).toMatchObject({ status: true });
  // 15 percent off 808 leaves 686.80. The visit itself claims a total of 0, so this amount can
  // only come from the prices of its lines.
  expect(booked?.amount).toBeCloseTo(808 * 0.85);
  // The reduced prices are right only together with the coupon. Without its code they no longer
  // match and the booking is refused.
  const [withoutCoupon] = await book(family, inDays(6), time, [visit]);
  expect(withoutCoupon).toMatchObject({ status: false, attributes: { refreshCart: true } });
});

test('a coupon takes no paisa more for two patients than it says', async () => {
  const { idToken } = await signInForTests('9813000005');
  const diagnostics = [
    { testId: 105, mrp: 500, specialPrice: 360, quantity: 2 },
    { testId: 114, mrp: 1500, specialPrice: 808, quantity: 2 },
  ];
  // Two of each test cost 2 × 360 + 2 × 808 = 2336. A discount of 15 percent would be 350.40, so
  // this bill is large enough to reach the coupon's limit of 300.
  const request = { mobile: '9813000005', coupon: 'TESTS15', billAmount: 2336, diagnostics };
  const { data } = await validateConsultCoupon(request, idToken);
  const reckoned = (data.response?.diagnostics ?? []) as { discountAmt: number; quantity: number }[];
  // discountAmt is for one patient and has to be multiplied by the quantity. With six decimals
  // compared, even a small rounding error in the shares would show, while the noise of decimal
  // arithmetic does not.
  expect(reckoned.reduce((sum, one) => sum + one.discountAmt * one.quantity, 0)).toBeCloseTo(300, 6);
});

test('an order from a prescription waits for a call, without tests or a time, however often it is sent', async () => {
  const { client, addressId, people, mobile } = await familyOf('9713000007');
  const [patientId = ''] = people;
  // Hides the outer book within this test: this order has neither tests nor a slot, only a
  // prescription, and is marked with isNonCartFlow.
  const book = (prescriptionUrl: string) =>
    diagnosticSaveBookHcCollectionV2(client, {
      isNonCartFlow: true,
      patientAddressID: addressId,
      patientObjWithLineItems: [
        {
          patientID: patientId,
          lineItems: [],
          totalPrice: 0,
          prescriptions: [{ prescriptionName: 'Dr Rao', prescriptionUrl }],
        },
      ],
      selectedDate: inDays(0),
      serviceability,
    });
  // A file that is not among the user's records is refused. That is why the prescription is stored
  // first and its address read back before the booking is tried again.
  await expect(book('https://files.example.com/p.jpg')).rejects.toThrow('INVALID_FILE_URL');

  await addPrescriptionsRecords(client, {
    patientId,
    prescriptionName: 'Dr Rao',
    recordType: 'PRESCRIPTION',
    prescriptionFiles: [{ fileName: 'p.jpg', mimeType: 'image/jpeg', content: 'cGhvdG8=' }],
  });
  const records = await getPatientLumyxMedicalRecordsApi(client, patientId, ['PRESCRIPTION'], 'Diagnostics');
  const onRecord = records.getPatientLumyxMedicalRecords_V3?.prescriptions?.response ?? [];
  const prescriptionUrl = onRecord.find((one) => one?.prescriptionName === 'Dr Rao')?.fileUrl ?? '';
  // The second call starts only after the first has finished, so it meets an order that already
  // exists. It must return the same data, and the list below must hold one order, not two.
  const [first, again] = [await book(prescriptionUrl), await book(prescriptionUrl)];
  expect(again.data).toEqual(first.data);
  const { data } = await getDiagnosticsOrder(client, mobile, 10, 1);
  expect(data.getDiagnosticOrdersListByMobile?.ordersList).toMatchObject([
    {
      orderStatus: 'NEW_LEAD',
      isNonCartOrder: true,
      slotDateTimeInUTC: null,
      diagnosticOrderLineItems: [],
      prescriptionItemsObj: { prescriptions: [{ prescriptionUrl }] },
    },
  ]);
});

test('a sample that was of no use is collected again for nothing, once', async () => {
  const family = await familyOf('9813000005');
  const { client, mobile, people } = family;
  const list = async () =>
    (await getDiagnosticsOrder(client, mobile, 20, 1)).data.getDiagnosticOrdersListByMobile;
  // Finds the order by its open choice of a new collection, which has to be there before the test
  // starts.
  const resampledOrderId =
    (await list())?.ordersListWithResampleConfig?.find((one) => one.resample)?.id ?? '';
  // Two different times are needed, because both bookings below are made before either is paid.
  const [time = '', later] = await slotsOn(family, inDays(4), []);
  // The time of the first booking is the default; the price of 180 is sent as usual, and
  // resampledOrderId is what makes the collection free.
  const again = (slotDisplayTime = time) =>
    diagnosticSaveBookHcCollectionV2(client, {
      patientAddressID: family.addressId,
      patientObjWithLineItems: [testFor(people[0] ?? '', 110, 180)],
      selectedDate: inDays(4),
      slotInfo: { slotDetails: { slotDisplayTime } },
      resampledOrderId,
    });
  const booked = (await again()).data.saveDiagnosticBookHCOrderv2?.patientsObjWithOrderIDs ?? [];
  expect(booked).toMatchObject([{ status: true, amount: 0 }]);
  // Books a second time while the first is still unpaid, to see that two open bookings cannot both
  // use the one free collection.
  const twice = (await again(later)).data.saveDiagnosticBookHCOrderv2?.patientsObjWithOrderIDs ?? [];
  // Even an amount of 0 has to go through the payment, since that is what places the order.
  await payOnline(client, booked);
  expect(await orderOf(client, booked[0]?.orderID)).toMatchObject({
    orderStatus: 'PICKUP_REQUESTED',
    diagnosticOrderLineItems: [{ itemId: 110, price: 0 }],
  });
  await payOnline(client, twice);
  // The first payment used up the free collection, so the second order ends as failed although its
  // transaction succeeded.
  expect(await orderOf(client, twice[0]?.orderID)).toMatchObject({ orderStatus: 'PAYMENT_FAILED' });
  // Choosing the new collection closes the refund as well, for the two exclude each other.
  expect((await list())?.ordersListWithResampleConfig).toContainEqual(
    expect.objectContaining({ id: resampledOrderId, resample: false, refund: false }),
  );
  // Once the choice is used, a further booking is refused at once with an exception and does not
  // get as far as a payment.
  await expect(again()).rejects.toThrow('RESAMPLE_NOT_ALLOWED');
  const cancelled = { orderIds: [booked[0]?.orderID ?? ''], patientId: people[0], reason: 'Changed my mind' };
  await diagnosticCancelOrder(client, { ...cancelled, allowCancellationRequest: true });
  // Cancelling the free collection before the visit gives the user both choices back.
  expect((await list())?.ordersListWithResampleConfig).toContainEqual(
    expect.objectContaining({ id: resampledOrderId, resample: true, refund: true }),
  );
});

test('children have one test only, and a package takes the place of a smaller one', async () => {
  const family = await familyOf('9713000009');
  // Skips the second patient: the test needs one adult and the child.
  const [asha = '', , ishaan = ''] = family.people;
  const [time = ''] = await slotsOn(family, inDays(5), []);
  const [child] = await book(family, inDays(5), time, [testFor(ishaan, 101, 300)]);
  expect(child).toMatchObject({
    status: false,
    errorMessageToDisplay: expect.stringMatching(
      /^Complete Blood Count.* is not for Ishaan: lab tests are not for children below 10 years\.$/,
    ),
  });
  // Puts two packages into the list of one patient, because the conflict arises only within a
  // single patient's tests. The overlap is reported even though a price of 1 is sent for each.
  const lineItems = [201, 203].flatMap((itemId) => testFor(asha, itemId, 1).lineItems);
  const [both] = await book(family, inDays(5), time, [{ patientID: asha, totalPrice: 2, lineItems }]);
  expect(both?.errorMessageToDisplay).toMatch(/^For Asha: Full Body Check-up has tests in common with /);
  // The answer keeps 201 and names 203 as the one to remove.
  expect(both?.attributes?.conflictedItems).toMatchObject([{ itemToKeep: [201], itemsWithConflicts: [203] }]);
});

test('the places of a slot run out, for everybody at that pin code', async () => {
  // Three families are needed: two fill the slot and the third finds it full.
  const families = [await familyOf('9713000003'), await familyOf('9713000004'), await familyOf('9713000005')];
  for (const family of families) {
    // Each family gets an address with the same pin code, which replaces the one from familyOf, so
    // that all of them draw on the same places.
    const place = {
      addressLine1: '7',
      zipcode: '500072',
      city: 'Hyderabad',
      latitude: 17.4948,
      longitude: 78.3996,
    };
    const { data } = await family.client.mutate({
      mutation: SAVE_PATIENT_ADDRESS,
      variables: { PatientAddressInput: { ...place, patientId: family.people[0] ?? '' } },
    });
    family.addressId = data.savePatientAddress?.patientAddress?.id ?? '';
  }
  const [one, other, late] = families as [Family, Family, Family];
  const all = ({ people }: Family) => people.map((id) => testFor(id, 2446, 650));
  const time = '11:00 AM';
  for (const family of [one, other]) {
    // Checked before each booking: with three places taken the slot must still have room for the
    // three of the last family.
    expect(await slotsOn(late, inDays(1), all(late))).toContain(time);
    expect(await book(family, inDays(1), time, all(family))).toMatchObject(Array(3).fill({ status: true }));
  }
  // After 3 + 3 = 6 patients not even one more fits. Nobody has paid by then, so a booking alone
  // is enough to hold a place.
  expect(await slotsOn(late, inDays(1), all(late).slice(0, 1))).not.toContain(time);
  // The last family asks for the full slot anyway. Each of its patients is refused with a message,
  // which shows that the booking checks the places itself and does not rely on the list of offered
  // times.
  expect(await book(late, inDays(1), time, all(late))).toMatchObject(
    Array(3).fill({ status: false, errorMessageToDisplay: expect.stringContaining('slot has been booked') }),
  );
  // Who leaves without paying and books again does not stand in their own way.
  expect(await book(one, inDays(1), time, all(one))).toMatchObject(Array(3).fill({ status: true }));
});

test('samples are collected only where there is a hub', async () => {
  const { client } = await familyOf('9713000006');
  const at = async (latitude: number, longitude: string) =>
    (await diagnosticServiceability(client, latitude, longitude, 'MOBILE')).data.getDiagnosticServiceability;
  expect(await at(17.4326, '78.4071')).toMatchObject({ status: true, serviceability: { cityID: 9 } });
  // A place without a hub is an ordinary answer with status false and no serviceability, not an
  // error.
  expect(await at(26.1433, '91.7898')).toMatchObject({ status: false, serviceability: null });
  // Gives only a pin code, without an address or patients, so the two errors below depend on the
  // place and the date alone.
  const slots = (zipcode: string, date: string) =>
    diagnosticGetCustomizedSlotsV2(client, { zipcode }, [], 0, date, serviceability);
  await expect(slots('781006', inDays(1))).rejects.toThrow(/^GraphQL error: INVALID_ZIPCODE$/);
  // The pin code is accepted here; 30 days ahead is simply further than slots are offered. The
  // pattern covers the whole message, so any additional text would fail.
  await expect(slots('500033', inDays(30))).rejects.toThrow(/^GraphQL error: NO_HUB_SLOTS$/);
  // An unknown city gives an empty list and no error.
  const nowhere = await getDiagnosticsByItemIdCityId(client, 999, [101]);
  expect(nowhere.data.findDiagnosticsByItemIDsAndCityID?.diagnostics).toEqual([]);
});

test('a place that is not known yet has the prices and report times of the home city', async () => {
  const { client } = await familyOf('9713000008');
  const prices = await getDiagnosticWidgetPricing(client, 'unknown', [101]);
  // 300 under the plan ALL is the price that the bookings above pay for test 101 in city 9.
  expect(prices.data.findDiagnosticsWidgetsPricing?.diagnostics?.[0]?.diagnosticPricing).toContainEqual(
    expect.objectContaining({ groupPlan: 'ALL', price: 300 }),
  );
  const report = await getReportTAT(client, null, 9, 0, [101, 108], '0', undefined, 'CART_PAGE');
  // Besides one message for the whole cart, each requested test has its own entry, in the order in
  // which they were asked for.
  expect(report.data.getConfigurableReportTAT).toMatchObject({
    preOrderReportTATMessage: 'Report within 24 hours of visit',
    itemLevelReportTATs: [{ itemId: 101 }, { itemId: 108 }],
  });
});
