import { handedToBank } from '../../../jest/lateBank';
import { planBuyer } from '../../../jest/planBuyer';
import { restart } from '../../../jest/restart';
import { forgetUser } from '@/common/session';
import * as bank from './bankPayments';

const { askBankPayments, bankPaymentFor, goods, handToBank, onBankPaid } = bank;

/** A payment that lies with the bank, and the bank's decision. */
async function handedOver(mobile: string) {
  const { client, buy, begin } = await planBuyer(mobile);
  const order_id = await buy();
  await begin(order_id);
  const payment = {
    paymentId: order_id,
    amount: 199,
    asked: 199,
    businessLine: 'subscription',
    paysFor: [goods.membership],
    orderDetails: {},
  };
  const decide = await handedToBank(client, order_id);
  await handToBank(payment);
  return { client, payment, decide };
}

afterEach(forgetUser);

test('a payment is known until the bank decides, also to the application that is started anew', async () => {
  const { client, payment, decide } = await handedOver('9716300000');
  const later = restart(() => require('./bankPayments') as typeof bank);
  const open = await later.askBankPayments(client);
  expect(open).toEqual([payment]);
  expect(bankPaymentFor(open, [goods.medicine('p', 's'), goods.membership])).toEqual(payment);
  expect(bankPaymentFor(open, [goods.medicine('p', 's')])).toBeUndefined();
  await decide('FAILED');
  expect(await askBankPayments(client)).toEqual([]);
});

test('who asks at the moment of the decision hears that it is paid, and so do the carts', async () => {
  const { client, payment, decide } = await handedOver('9716300005');
  const paid = jest.fn();
  const stop = onBankPaid(paid);
  await decide('SUCCESS');
  expect(await askBankPayments(client)).toEqual([{ ...payment, isPaid: true }]);
  expect(paid.mock.calls).toEqual([[payment]]);
  expect(await askBankPayments(client)).toEqual([]);
  stop();
});

test('what was paid late and cancelled since is sold again, and stays in the carts', async () => {
  const { client, buyConsultation, begin, cancelPackage } = await planBuyer('9716300007');
  const paymentId = await buyConsultation();
  await begin(paymentId, 0, 299);
  const decide = await handedToBank(client, paymentId);
  const paysFor = [goods.consultationPackage('onetap-doctor')];
  const businessLine = 'doctorPackage';
  await handToBank({ paymentId, amount: 299, asked: 299, businessLine, paysFor, orderDetails: {} });
  await decide('SUCCESS');
  await cancelPackage(paymentId);
  const paid = jest.fn();
  const stop = onBankPaid(paid);
  expect(await askBankPayments(client)).toEqual([]);
  expect(paid).not.toHaveBeenCalled();
  stop();
});

test('without the back end it counts as undecided, and it goes with its user', async () => {
  const { payment } = await handedOver('9716300006');
  const offline = { query: () => Promise.reject(new Error('Network error')) };
  expect(await askBankPayments(offline as never)).toEqual([payment]);
  await forgetUser();
  expect(await askBankPayments(offline as never)).toEqual([]);
});
