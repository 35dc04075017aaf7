/*
 * Checks what becomes of lab test orders after booking, such as refunds for useless samples, the
 * rating of a collector and a change of patient, and also what a city offers and how to prepare
 * for a test. The tests sign in as members whose orders already exist and go through the
 * application's own GraphQL calls. Orders are picked by their state or content and not by a fixed
 * id, so the members' data must keep an order of each kind looked for.
 */
import { sum } from 'es-toolkit/math/sum';
import { signInForTests } from '../../../jest/signIn';
import {
  diagnosticOrderDetails,
  diagnosticsUpdateRefundRequest,
  fetchOrderLevelStatus,
  getDiagnosticsOrder,
  savePhleboFeedback,
  switchDiagnosticOrderPatientId,
} from '@/graphql/calls/labTestOrders';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import { getDiagnosticRefundOrders } from '@/graphql/calls/payments';

/** The orders of a member of the demonstration. */
async function ordersOf(mobile: string) {
  const { client } = await signInForTests(mobile);
  const { data } = await getDiagnosticsOrder(client, mobile, 20, 1);
  const { ordersList, ordersListWithResampleConfig: choices } = data.getDiagnosticOrdersListByMobile!;
  const orders = ordersList!.map((order) => order!);
  return { client, orders, choices: choices!.map((choice) => choice!) };
}

test('who paid the collector gets the money for a useless sample on an account', async () => {
  const { client, orders, choices } = await ordersOf('9805100044');
  // Looks for an order paid in cash for which a refund can still be chosen; the entries of choices
  // belong to the orders by id.
  const inCash = orders.find(
    ({ id, paymentType }) => paymentType === 'COD' && choices.some((one) => one.id === id && one.refund),
  )!;
  // Of a package only the tests whose sample was of no use are paid back.
  const details = await diagnosticOrderDetails(client, inCash.id!);
  const panel = details.data.getDiagnosticOrderDetails!.ordersList!.diagnosticOrderLineItems!.at(-1)!;
  const prices = panel.refundEligibleItems!.map((item) => item!.effectiveAmountPaid!);
  const amount = sum(prices);
  // Guards the setup: if the whole package were refundable, the test could not tell a partial
  // refund from a full one.
  expect(amount).toBeLessThan(panel.price!);
  const request = { orderId: inCash.id!, amountToRefund: amount, type: 'REFUND_TO_UPI' } as const;
  // For REFUND_TO_UPI the server checks upiId and none of the bank fields.
  const account = {
    accountName: '',
    accountNo: '',
    bankName: '',
    phNumber: '',
    ifscCode: '',
    upiId: 'rohan@upi',
  };
  await diagnosticsUpdateRefundRequest(client, { ...request, ...account });
  const { data } = await getDiagnosticRefundOrders(client, inCash.paymentOrderId!);
  expect(data.data.getOrderInternal?.refunds).toMatchObject([{ amount }]);
  const history = await fetchOrderLevelStatus(client, inCash.id!);
  expect(history.data.getHCOrderFormattedTrackingHistory?.statusHistory?.at(-1)).toMatchObject({
    orderStatus: 'PARTIAL_REFUND_INITIATED',
    attributes: { refund: [{ amount, items: prices.map((price) => ({ price })) }] },
  });
});

test('a collector is rated once, after the visit', async () => {
  const { client, orders } = await ordersOf('9805100045');
  const rate = async (orderStatus: string, stars: number) => {
    const order = orders.find((one) => one.orderStatus === orderStatus);
    const { data } = await savePhleboFeedback(client, stars, '', order!.id!, '');
    return data.savePhleboFeedback?.status;
  };
  // These three calls build on each other. Five is within the allowed range, so the first refusal
  // is due to the visit that has not taken place, and the last one to the rating stored just
  // before.
  expect(await rate('PICKUP_REQUESTED', 5)).toBe(false);
  expect(await rate('ORDER_COMPLETED', 5)).toBe(true);
  expect(await rate('ORDER_COMPLETED', 1)).toBe(false);
});

test('no order goes to a child', async () => {
  const { client, orders } = await ordersOf('9805100046');
  const child = orders.find(({ patientObj }) => patientObj?.firstName === 'Ishaan')!.patientId!;
  const open = orders.find(({ orderStatus }) => orderStatus === 'PICKUP_REQUESTED')!.id!;
  const { data } = await switchDiagnosticOrderPatientId(client, open, child);
  expect(data.switchDiagnosticOrderPatientID).toMatchObject({
    status: false,
    message: expect.stringContaining('not for children'),
  });
});

test('not every city offers every test', async () => {
  const { client } = await signInForTests('9805100047');
  // Both tests are asked for. The array below must match in length too, so 115 has to be absent
  // from the answer.
  const { data } = await getDiagnosticsByItemIdCityId(client, 12, [101, 115]);
  expect(data.findDiagnosticsByItemIDsAndCityID?.diagnostics).toMatchObject([{ itemId: 101 }]);
});

test('a test without preparation does not lift the fasting for another of the same order', async () => {
  const { orders } = await ordersOf('9805100047');
  const lines = orders.flatMap(({ diagnosticOrderLineItems }) => {
    const names = diagnosticOrderLineItems?.map((line) => line?.itemName);
    return names?.includes('HbA1c') && names.includes('Glucose, Fasting') ? diagnosticOrderLineItems! : [];
  });
  // Without such an order the loop below would check nothing and the test would pass.
  expect(lines.length).toBeGreaterThan(1);
  for (const line of lines)
    expect(line?.itemObj?.testPreparationData).toMatch(line?.itemName === 'HbA1c' ? /^$/ : /^Do not eat/);
});
