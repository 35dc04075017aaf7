import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { subscribe } from '@/platform/bus';
import {
  initiateMockNetbankingPayment,
  initiateMockTransactionStatus,
} from '@/components/shared/payment/calls';
import { diagnosticCancelOrder } from '@/graphql/calls/labTestOrders';
import { handedToBank } from '../../../../../jest/lateBank';
import { labTestBuyer, labTests } from '../../../../../jest/labTestBuyer';
import { planBuyer } from '../../../../../jest/planBuyer';
import { showTo } from '../../../../../jest/showScreen';
import { toldBy } from '../../../../../jest/showWidget';
import { PaymentConfirmation } from './PaymentConfirmation';

test.each([
  ['success', 'PAYMENT SUCCESSFUL', /Your Order is confirmed/, 'PAYMENT_SUCCESS', '9716300501'],
  ['pending', 'PAYMENT PENDING', /once your bank confirms/, 'PAYMENT_PENDING', '9716300502'],
])('%s is told to the user and to the operator', async (paymentStatus, title, note, told, mobile) => {
  await showTo(mobile, PaymentConfirmation, {
    paymentStatus,
    paymentId: 'P88',
    amount: 250,
    businessLine: 'paymentLink',
    defaultClevertapEventParams: { paymentId: 'P88', vertical: 'paymentLink' },
  });
  screen.getByText(title);
  await screen.findByText(note);
  await screen.findByText('₹250');
  expect(await toldBy(mobile, 'Payment Order Status')).toMatchObject({
    'Payment Order Id': 'P88',
    BackendPaymentStatus: told,
    Status: told,
  });
  await fireEvent.press(screen.getByText('P88'));
  await screen.findByText('Copied');
  await waitFor(() => expect(screen.queryByText('Copied')).toBeNull());
});

test('who has paid for an order of their own is led to it, and need not sign in as somebody else', async () => {
  const mobile = '9800000733';
  const { orders, paymentId, amount } = await (await labTestBuyer(mobile)).book([labTests.sugar]);
  await (await planBuyer(mobile)).begin(paymentId, amount, amount);
  await showTo(mobile, PaymentConfirmation, {
    paymentId,
    amount,
    paymentStatus: 'success',
    businessLine: 'paymentLink',
  });
  await screen.findByText('Note : Your order is paid.');
  const listener = jest.fn();
  const stop = subscribe(PubSubTypes.Navigation, listener);
  await fireEvent.press(screen.getByText('VIEW ORDER'));
  expect(listener.mock.calls).toEqual([
    [
      expect.objectContaining({
        name: 'TestOrderDetails',
        params: expect.objectContaining({ orderId: orders[0]!.id }),
      }),
    ],
  ]);
  stop();
});

test('what was cancelled while the bank decided is told, and that its money goes back', async () => {
  const mobile = '9800000784';
  const { client, patients, book } = await labTestBuyer(mobile);
  const { orders, paymentId, amount } = await book([labTests.sugar], [labTests.blood]);
  await (await planBuyer(mobile)).begin(paymentId, 0, amount);
  const decide = await handedToBank(client, paymentId);
  await diagnosticCancelOrder(client, {
    orderIds: [orders[1]!.id],
    patientId: patients[1]!.id,
    reason: 'Changed my mind',
    allowCancellationRequest: true,
  });
  await decide('SUCCESS');
  await showTo(mobile, PaymentConfirmation, {
    paymentId,
    amount,
    paymentStatus: 'success',
    businessLine: 'paymentLink',
  });
  expect(await screen.findByTestId('givenBack')).toHaveTextContent(/^₹300 is on its way back/);
});

test('a payment that the bank lets through while the page is open is told', async () => {
  const { client, buy, begin } = await planBuyer('9716300504');
  const order_id = await buy();
  await begin(order_id);
  const netbankingPayment = { order_id, payment_method: 'NB_VARA', payment_method_type: 'NB' } as const;
  const { txn_id } = (await initiateMockNetbankingPayment(client, { netbankingPayment }))!;
  const params = { paymentId: order_id, paymentStatus: 'pending', amount: 199, businessLine: 'paymentLink' };
  await showTo('9716300504', PaymentConfirmation, params);
  screen.getByText('PAYMENT PENDING');
  await initiateMockTransactionStatus(client, { status: 'SUCCESS', txn_id: txn_id! });
  await screen.findByText('PAYMENT SUCCESSFUL', {}, { timeout: 20_000 });
  expect(screen.queryByText('PAYMENT PENDING')).toBeNull();
}, 40_000);

test('both ways out lead home', async () => {
  await showTo('9716300503', PaymentConfirmation, { amount: 1, businessLine: 'paymentLink' });
  const listener = jest.fn();
  const stop = subscribe(PubSubTypes.Navigation, listener);
  await fireEvent.press(screen.getByLabelText('Back'));
  await fireEvent.press(screen.getByText('GO TO HOMEPAGE'));
  expect(listener.mock.calls).toEqual(Array(2).fill([{ name: 'TabBar', params: {} }]));
  stop();
});
