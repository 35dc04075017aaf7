/*
 * Tests payments that are interrupted and taken up again: left halfway with credits spent, opened
 * without a connection, or refused by the bank while a voucher is held. Each test plans a buyer
 * with a mobile number of its own, shows the real screen to that buyer and presses what a person
 * would press. What the payer does at the bank is stubbed by payerPresses, and the outcome is read
 * back from the order.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { payerPresses } from '../../../../../jest/payer';
import { planBuyer } from '../../../../../jest/planBuyer';
import type * as planBuyers from '../../../../../jest/planBuyer';
import { restart } from '../../../../../jest/restart';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { tellNews } from '@/common/news';
import { PaymentStatus } from '@/components/shared/payment/result/PaymentStatus';
import { CREATE_AND_UPDATE_ORDER } from '@/graphql/documents/payments/orders';
import { askBankPayments } from '@/helpers/payments/bankPayments';
import * as alerts from '@/platform/alerts';
import { DiagnosticsCartProvider } from '@/providers/DiagnosticsCart';
import { PaymentMethods } from './PaymentMethods';

/**
 * The provider is needed because useLabTestSettings reads the diagnostics cart, whatever the
 * business line.
 */
const Screen = () => (
  <DiagnosticsCartProvider>
    <PaymentMethods />
  </DiagnosticsCartProvider>
);

/**
 * Waits for the text to appear, so presses can follow one another without waits between them.
 */
const press = async (name: string) => fireEvent.press(await screen.findByText(name));
const showsAmount = (amount: string) =>
  waitFor(() => expect(screen.getByTestId('amount')).toHaveTextContent(amount));

test('whoever left a payment that was begun with health credits can still pay with them', async () => {
  const { client, buyConsultation, begin, credits, order } = await planBuyer('9700000785');
  const paymentId = await buyConsultation();
  // Begins with 250 credits towards 299 and is then left, so the credits are already taken when
  // the screen opens.
  await begin(paymentId, 250, 299);
  expect((await credits()).availableHC).toBe(0);

  await showTo('9700000785', Screen, {
    paymentId,
    amount: 299,
    businessLine: 'doctorPackage',
    paysFor: ['package'],
    orderDetails: {},
  });
  // The credits count as available again for this same order: 299 - 250 leaves ₹49.
  await press('Use Health Credits');
  await showsAmount('₹49');
  const asked = payerPresses('Pay');
  await press('Deccan Bank');
  await waitFor(async () => expect((await act(() => order(paymentId))).payment_status).toBe('TXN_SUCCESS'));
  const { internal_orders } = await act(() => order(paymentId));
  expect(internal_orders?.[0]?.health_credits_redeemed).toBe(250);
  asked.mockRestore();

  // Until a page has said so, nobody knows that it is paid, as when the application ends at this moment.
  const untold = () => act(() => askBankPayments(client));
  expect(await untold()).toMatchObject([{ paymentId, isPaid: true }]);
  // Showing the result page is what takes the payment off the list of those not yet told, hence
  // the empty list afterwards.
  await showTo('9700000785', () => <PaymentStatus status="success" paymentId={paymentId} />, {});
  await waitFor(async () => expect(await untold()).toEqual([]));
});

test('ways to pay that could not be loaded are there once the connection is back', async () => {
  const mobile = '9700000786';
  const paymentId = await (await planBuyer(mobile)).buy();
  // The alert is silenced and also serves as the sign that loading has failed; without waiting for
  // it, the missing bank could just mean that nothing had arrived yet.
  const told = jest.spyOn(alerts, 'showAlert').mockImplementation(() => {});
  const end = disturb('getPaymentMethodsV3', 'noConnection');
  await showTo(mobile, Screen, { paymentId, amount: 199, businessLine: 'subscription', orderDetails: {} });
  await waitFor(() => expect(told).toHaveBeenCalled());
  expect(screen.queryByText('Deccan Bank')).toBeNull();
  // The connection has to be back before the news is told, or the reload would fail as well.
  end();
  tellNews();
  await screen.findByText('Deccan Bank');
  told.mockRestore();
});

test('a voucher outlives a failed payment; used up on another phone it is told, and keeps nobody from paying', async () => {
  const mobile = '9800000783';
  // The other phone: the same mobile number, but a planBuyer that is required inside restart
  // instead of the one imported above.
  const other = await restart(() => require('../../../../../jest/planBuyer') as typeof planBuyers).planBuyer(
    mobile,
  );
  const [card_number, card_pin] = ['6001000000000001', '100001'];
  const spend = async (voucher_amount: number) => {
    const payment_order_id = await other.buyConsultation();
    // Credits pay what the voucher does not, so nothing is left for the bank: a voucher part of
    // 100 takes 199 credits, one of 150 takes 149.
    const health_credits_used = 299 - voucher_amount;
    const order_input = { payment_order_id, card_number, card_pin, voucher_amount, health_credits_used };
    await other.client.mutate({ mutation: CREATE_AND_UPDATE_ORDER, variables: { order_input } });
  };
  await spend(100);
  const { buy, order } = await planBuyer(mobile);
  const paymentId = await buy();
  await showTo(mobile, Screen, { paymentId, amount: 199, businessLine: 'subscription', orderDetails: {} });
  await press('Vouchers');
  await press('Velora Pharmacy e-vouchers');
  await fireEvent.changeText(screen.getByLabelText('Enter Voucher Number'), card_number);
  await fireEvent.changeText(screen.getByLabelText('Enter Pin'), card_pin);
  // The first spend took 100 from the voucher and 150 are left, which brings 199 down to ₹49.
  await press('REDEEM 150 POINTS');
  await showsAmount('₹49');
  const refused = payerPresses('Refuse');
  await press('Deccan Bank');
  await press('RETRY WITH ANOTHER PAYMENT METHOD');
  await waitFor(() => expect(screen.queryByText('Payment Failed')).toBeNull());
  // The voucher is still held: in changePayment neither a failure nor a retry clears it, only
  // dropping the credits or finding it spent.
  await showsAmount('₹49');
  refused.mockRestore();
  // Uses up the remaining 150 while the screen still counts on them.
  await act(() => spend(150));

  const asked = payerPresses('Pay');
  await press('Deccan Bank');
  await screen.findByText(/^This has changed since you saw it: Voucher: none To pay: ₹199 /);
  // The first press must stop at the notice, before the payer is asked for ₹49 that no longer
  // holds. The second press then pays the full ₹199.
  expect(asked).not.toHaveBeenCalled();
  await press('OK, GOT IT');
  await press('Deccan Bank');
  await waitFor(async () => expect((await act(() => order(paymentId))).payment_status).toBe('TXN_SUCCESS'));
  asked.mockRestore();
});
