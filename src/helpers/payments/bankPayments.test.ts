/*
 * Follows payments that lie with a bank from the handover until the user has heard of the outcome.
 * Helpers from the jest folder place the orders and let a test decide for the bank; `handToBank`
 * then records the payment, and `askBankPayments` holds the record against the back end. A payment
 * drops out of its answer when the bank refuses, when the order is cancelled, or when the user has
 * been told or has seen the order once paid. The listeners of `onBankPaid` and the news from
 * `takeUntold` are settled apart from each other.
 */
import { sumBy } from 'es-toolkit/math/sumBy';
import { labTestBuyer, labTests } from '../../../jest/labTestBuyer';
import { bankSays, handedToBank } from '../../../jest/lateBank';
import { pharmacyCustomer, products } from '../../../jest/pharmacyCustomer';
import { planBuyer } from '../../../jest/planBuyer';
import { restart } from '../../../jest/restart';
import { forgetUser } from '@/common/session';
import { diagnosticCancelOrder } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { CREATE_AND_UPDATE_ORDER, CREATE_ORDER } from '@/graphql/documents/payments/orders';
import { SERVER_CART_SAVE_CART_V2 } from '@/graphql/documents/pharmacy/cart';
import { CANCEL_MEDICINE_ORDER_OMS } from '@/graphql/documents/pharmacy/orders';
import * as bank from './bankPayments';

/**
 * These functions belong to the instance loaded with this file. After a `restart` the tests call
 * those of `later` instead, which knows only what was stored.
 */
const {
  askBankPayments,
  askUndecided,
  bankPaymentFor,
  goods,
  handToBank,
  onBankPaid,
  ordersSeen,
  paidShown,
  paymentTold,
  takeUntold,
} = bank;

/** A payment that lies with the bank, and the bank's decision. */
async function handedOver(mobile: string) {
  const { client, buy, begin } = await planBuyer(mobile);
  const order_id = await buy();
  await begin(order_id);
  // The order goes by several names here: S1, M1, the number 2 and the payment id. A later test
  // settles the payment by each of them.
  const payment = {
    paymentId: order_id,
    amount: 199,
    asked: 199,
    businessLine: 'subscription',
    paysFor: [goods.membership],
    orderDetails: { orderId: 'S1', orders: [{ id: 'M1', orderAutoId: 1 }, { orderAutoId: 2 }] },
  };
  // Until the bank has the payment, `askBankPayments` leaves it out, as the test of a user who is
  // still at the bank shows.
  const decide = await handedToBank(client, order_id);
  await handToBank(payment);
  // The recorded payment also carries the time `at`, which cannot be known beforehand and so
  // matches any number.
  return { client, payment: { ...payment, at: expect.any(Number) as number }, decide };
}

// Forgetting the user drops the recorded payments as well, so none is left over for the next test.
afterEach(forgetUser);

test('a payment is known until the bank decides, also to the application that is started anew', async () => {
  const { client, payment, decide } = await handedOver('9716300000');
  const later = restart(() => require('./bankPayments') as typeof bank);
  const open = await later.askBankPayments(client);
  expect(open).toMatchObject([payment]);
  // One thing in common is enough for a match: the medicine is not part of this payment, the
  // membership is.
  expect(bankPaymentFor(open, [goods.medicine('p', 's'), goods.membership])).toMatchObject(payment);
  expect(bankPaymentFor(open, [goods.medicine('p', 's')])).toBeUndefined();
  await decide('FAILED');
  expect(await askBankPayments(client)).toEqual([]);
});

test('who is still at the bank may buy, and what the bank is left with later is known all the same', async () => {
  const { client, buy, begin } = await planBuyer('9716300015');
  const paymentId = await buy();
  await begin(paymentId);
  const paysFor = [goods.membership];
  const businessLine = 'subscription';
  await handToBank({ paymentId, amount: 199, asked: 199, businessLine, paysFor, orderDetails: {} });
  // An empty answer must not erase the record, or the payment could not turn up below once the
  // bank has it.
  expect(await askBankPayments(client)).toEqual([]);
  await handedToBank(client, paymentId);
  expect(await askBankPayments(client)).toMatchObject([{ paymentId }]);
});

test('what is paid stays known until the user has been told, and the carts hear of it once', async () => {
  const { client, payment, decide } = await handedOver('9716300005');
  const paid = jest.fn();
  const stop = onBankPaid(paid);
  await decide('SUCCESS');
  const untold = { ...payment, isPaid: true };
  // Notes and prices ask, and tell nobody.
  expect(await askUndecided(client)).toEqual([]);
  expect(await askBankPayments(client)).toMatchObject([untold]);
  // Asking again still returns the payment, yet the listener is called only once for both answers.
  expect(await askBankPayments(client)).toMatchObject([untold]);
  expect(paid.mock.calls).toMatchObject([[untold]]);
  await paymentTold(payment);
  expect(await askBankPayments(client)).toEqual([]);
  expect(paid).toHaveBeenCalledTimes(1);
  stop();
});

test.each([
  ['has let through', '9716300012', 'SUCCESS', { isPaid: true }],
  ['has refused, which is free to be bought again', '9716300013', 'FAILED', { hasFailed: true }],
] as const)(
  'what a bank %s is told once, or anew where it was not read',
  async (_name, mobile, decision, news) => {
    const { client, payment, decide } = await handedOver(mobile);
    await askBankPayments(client);
    expect(await takeUntold()).toEqual([]);
    await decide(decision);
    // A refused payment is gone from this answer at once, so its failure can be learned only from
    // `takeUntold`.
    expect(await askBankPayments(client)).toHaveLength(decision === 'SUCCESS' ? 1 : 0);
    const untold = [{ paymentId: payment.paymentId, ...news }];
    expect(await takeUntold()).toMatchObject(untold);
    expect(await takeUntold()).toEqual([]);
    // Taking the news empties it for the running application only. A new start hands it out again
    // until `paymentTold` settles it for good.
    const later = restart(() => require('./bankPayments') as typeof bank);
    expect(await later.takeUntold()).toMatchObject(untold);
    await paymentTold(payment);
    expect(await restart(() => require('./bankPayments') as typeof bank).takeUntold()).toEqual([]);
  },
);

test('a result page that is left at once has told all the same', async () => {
  const { client, payment, decide } = await handedOver('9716300014');
  await decide('SUCCESS');
  await askBankPayments(client);
  // Deliberately not awaited yet: the news must be gone even if the page closes before
  // `ordersSeen` is done.
  const seen = ordersSeen(client, [payment.paymentId]);
  expect(await takeUntold()).toEqual([]);
  await seen;
});

test('who closes the application on the page of a payment that came through is told nothing at its next start', async () => {
  const { client, payment, decide } = await handedOver('9716300016');
  await decide('SUCCESS');
  // Nobody has asked since the bank decided, so the page is the first to learn of the success and
  // the listeners know nothing of it.
  await paidShown(payment.paymentId);
  const later = restart(() => require('./bankPayments') as typeof bank);
  const paid = jest.fn();
  later.onBankPaid(paid);
  expect(await later.askBankPayments(client)).toEqual([]);
  expect(await later.takeUntold()).toEqual([]);
  // The carts have yet to hear of it.
  expect(paid).toHaveBeenCalledTimes(1);
});

test('whoever has seen the order itself needs no other news of its payment', async () => {
  const { client, payment, decide } = await handedOver('9716300008');
  // Seeing the order while the bank is undecided settles nothing, because its outcome is still to
  // come.
  await ordersSeen(client, ['S1']);
  expect(await askBankPayments(client)).toHaveLength(1);
  await decide('SUCCESS');
  await ordersSeen(client, ['S2', undefined]);
  expect(await askBankPayments(client)).toHaveLength(1);
  // Each round settles the payment, so it has to be handed over again before the next name is
  // tried.
  for (const name of ['S1', 'M1', 2, payment.paymentId, goods.membership]) {
    await handToBank(payment);
    await ordersSeen(client, [name]);
    expect(await askBankPayments(client)).toEqual([]);
  }
});

test('an answer to an earlier attempt to pay says nothing of the one that was handed over meanwhile', async () => {
  const { client, payment } = await handedOver('9716300011');
  // While the first attempt is being asked about, this client hands the payment over a second
  // time, and only then answers that it failed.
  const slow = {
    async query() {
      await handToBank(payment);
      return bankSays('TXN_FAILURE').query({} as never);
    },
  };
  // Sets the clock one second ahead, so that the second handover bears a later time than the first
  // even if both happen within a millisecond.
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  await askBankPayments(slow as never);
  later.mockRestore();
  expect(await askBankPayments(client)).toHaveLength(1);
});

/** An order in two parts, one of which can be cancelled alone. */
type InParts = {
  client: VeloraClient;
  order: Pick<bank.BankPayment, 'paymentId' | 'amount' | 'businessLine' | 'orderDetails'>;
  /**
   * The order of the two matters: `cancel` must cancel the second and leave the first as it is.
   */
  things: [stands: string, isCancelled: string];
  cancel: () => Promise<unknown>;
};

async function testsForTwo(mobile: string): Promise<InParts> {
  const { client, patients, book } = await labTestBuyer(mobile);
  const { orders, paymentId, amount } = await book([labTests.blood], [labTests.blood]);
  const [asha = '', rohan = ''] = patients.map((one) => one?.id);
  // Both patients book the same test under one payment; the second order is taken to be that of
  // the second patient, whom `cancel` names as well.
  const orderIds = [orders[1]!.id];
  return {
    client,
    order: { paymentId, amount, businessLine: 'diagnostics', orderDetails: {} },
    things: [goods.labTest(asha, labTests.blood.itemId), goods.labTest(rohan, labTests.blood.itemId)],
    cancel: () =>
      diagnosticCancelOrder(client, {
        orderIds,
        patientId: rohan,
        reason: 'Changed my mind',
        allowCancellationRequest: true,
      }),
  };
}

const fromFurtherAway = 'MED1111';

async function twoShipments(mobile: string): Promise<InParts> {
  const { client, patientId, placeOrder } = await pharmacyCustomer(mobile);
  // The second product has to travel in a shipment of its own, so that `orders[1]` can be
  // cancelled without the thermometer.
  const skus = [products.thermometer, fromFurtherAway] as const;
  const medicineOrderCartLineItems = skus.map((medicineSKU) => ({ medicineSKU, quantity: 2 }));
  const cartInputDataV2 = { patientId, medicineOrderCartLineItems };
  await client.mutate({ mutation: SERVER_CART_SAVE_CART_V2, variables: { cartInputDataV2 } });
  const { orders, paymentAttrs } = await placeOrder();
  const paymentId = paymentAttrs!.paymentOrderId!;
  // One payment covers both shipments, so its amount is the sum of theirs.
  const amount = sumBy(orders!, (order) => order?.estimatedAmount ?? 0);
  // The shipments are first ordered with the whole amount to be collected in cash; the test below
  // turns it into a prepaid one.
  const order_input = { payment_order_id: paymentId, cash_to_collect: amount, prepaid_amount: 0 };
  await client.mutate({ mutation: CREATE_ORDER, variables: { order_input } });
  const medicineOrderCancelOMSInput = { orderNo: orders![1]!.orderAutoId!, cancelReasonCode: 'CR21' };
  return {
    client,
    order: { paymentId, amount, businessLine: 'pharma', orderDetails: { patientIds: [patientId], orders } },
    things: [goods.medicine(patientId, skus[0]), goods.medicine(patientId, skus[1])],
    cancel: () =>
      client.mutate({ mutation: CANCEL_MEDICINE_ORDER_OMS, variables: { medicineOrderCancelOMSInput } }),
  };
}

test.each([
  ['lab tests for one of two', testsForTwo, '9716300009'],
  ['one of two shipments of medicines', twoShipments, '9716300010'],
])(
  'when %s are cancelled they can be bought again, and only the rest is news',
  async (_name, place, mobile) => {
    const { client, order, things, cancel } = await place(mobile);
    const { paymentId, amount } = order;
    const order_input = { payment_order_id: paymentId, prepaid_amount: amount };
    await client.mutate({ mutation: CREATE_AND_UPDATE_ORDER, variables: { order_input } });
    const decide = await handedToBank(client, paymentId);
    // Recorded with both things, so whatever is missing from later answers was taken out because
    // of the cancellation.
    await handToBank({ ...order, asked: amount, paysFor: things });
    expect(await askBankPayments(client)).toMatchObject([{ paysFor: things }]);
    await cancel();
    const [stands] = things;
    // The payment itself remains, since a part of what it pays for still stands.
    expect(await askBankPayments(client)).toMatchObject([{ paysFor: [stands] }]);
    const paid = jest.fn();
    const stop = onBankPaid(paid);
    await decide('SUCCESS');
    expect(await askBankPayments(client)).toMatchObject([{ paysFor: [stands], isPaid: true }]);
    // The carts hear only of what still stands; the cancelled thing must not be reported to them
    // as bought.
    expect(paid.mock.calls).toMatchObject([[{ paysFor: [stands] }]]);
    stop();
  },
);

test('what was paid late and cancelled since is sold again, and stays in the carts', async () => {
  const { client, buyConsultation, begin, cancelPackage } = await planBuyer('9716300007');
  const paymentId = await buyConsultation();
  await begin(paymentId, 0, 299);
  const decide = await handedToBank(client, paymentId);
  const paysFor = [goods.consultationPackage('onetap-doctor')];
  const businessLine = 'doctorPackage';
  await handToBank({ paymentId, amount: 299, asked: 299, businessLine, paysFor, orderDetails: {} });
  await decide('SUCCESS');
  // Cancelled after the bank's decision but before anybody asks, so the first answer already finds
  // nothing left to report.
  await cancelPackage(paymentId);
  const paid = jest.fn();
  const stop = onBankPaid(paid);
  expect(await askBankPayments(client)).toEqual([]);
  // A call would tell the carts that the package is bought, although it can be sold again.
  expect(paid).not.toHaveBeenCalled();
  stop();
});

test('without the back end it counts as undecided, and it goes with its user', async () => {
  const { payment } = await handedOver('9716300006');
  const offline = { query: () => Promise.reject(new Error('Network error')) };
  // A failed request neither rejects nor drops the payment: it comes back just as it was recorded,
  // with no outcome.
  expect(await askBankPayments(offline as never)).toEqual([payment]);
  await forgetUser();
  // Still offline, so the empty answer can only come from the record having gone with the user.
  expect(await askBankPayments(offline as never)).toEqual([]);
});
