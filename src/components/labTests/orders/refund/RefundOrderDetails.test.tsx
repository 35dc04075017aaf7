/*
 * Runs the refund page against the test backend with orders found by how they were paid. The
 * online case goes from the amount to the confirmation and the links after it; the cash case
 * covers switching between ways, a refused request and the retry. The last case checks the sum and
 * the page for a refund of zero. Each test signs in with its own mobile number, which keeps their
 * orders apart.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { diagnosticOrderDetails, getDiagnosticsOrder } from '@/graphql/calls/labTestOrders';
import { subscribe } from '@/platform/bus';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { signInForTests } from '../../../../../jest/signIn';
import { refundOf } from './model';
import { RefundOrderDetails } from './RefundOrderDetails';
import { passTime } from '../../../../../jest/passTime';

/** The order of a member with a useless sample that was paid in this way. */
async function orderPaid(paymentType: 'COD' | 'ONLINE_PAYMENT', mobile: string) {
  const { client } = await signInForTests(mobile);
  const { data } = await getDiagnosticsOrder(client, mobile, 20, 1);
  const { ordersList, ordersListWithResampleConfig } = data.getDiagnosticOrdersListByMobile!;
  // The configurations are reduced to the ids of orders that still offer a refund; the others add
  // nothing to the list.
  const offered = ordersListWithResampleConfig!.flatMap((one) => (one?.refund ? one.id : []));
  const found = ordersList!.find((one) => one?.paymentType === paymentType && offered.includes(one.id));
  // Each call asks the backend again, so a test can compare the order before and after its refund.
  const read = async () => (await diagnosticOrderDetails(client, found!.id!)).data.getDiagnosticOrderDetails!;
  return { order: (await read()).ordersList!, read };
}

const show = (mobile: string, params: object) =>
  showWidget(mobile, RefundOrderDetails, [AppRoutes.YourOrdersTest], undefined, params);
/**
 * Waits for the button to appear, unlike choose and write, which expect their control to be on the
 * page already.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const write = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * Queried anew at each call, so the assertions see the button as it is after the latest change.
 */
const proceed = () => screen.getByRole('button', { name: 'PROCEED TO REFUND' });

test('what was paid online goes back the same way', async () => {
  const mobile = '9819100061';
  const { order, read } = await orderPaid('ONLINE_PAYMENT', mobile);
  await show(mobile, { orderId: order.id });
  await screen.findByText('Amount of ₹153 would be credited to original payment method');
  await press('View details');
  // The row and the total differ only in the space after the sign, so each query finds exactly one
  // text.
  screen.getByText('₹153.00');
  screen.getByText('₹ 153.00');
  await press('Close');

  // The first request is disturbed, and the page must still end in success. The order is then read
  // from the backend to prove that the refund was really recorded there.
  disturb('createRefundForSampleRejected', 'lostAnswer');
  await press('PROCEED TO REFUND');
  await screen.findByText('Refund Intiated Successfully');
  screen.getByText('Refund Amount : ₹153');
  expect(await read()).toMatchObject({
    refund: false,
    ordersList: { orderStatus: 'REFUND_REQUEST_INITIATED' },
  });

  const opened = jest.fn();
  // The subscription covers this one press and is stopped directly after it, so the later way to
  // the order list is not counted.
  const stop = subscribe(PubSubTypes.Navigation, opened);
  await press('VIEW ORDER SUMMARY');
  stop();
  expect(opened).toHaveBeenCalledWith(
    expect.objectContaining({
      name: AppRoutes.TestOrderDetails,
      params: expect.objectContaining({ orderId: order.id, showOrderSummaryTab: true }),
    }),
  );
  await press('GO TO MY ORDERS');
  expect(await whereItLed()).toEqual([AppRoutes.YourOrdersTest, { source: 'CartPage' }]);
});

test('what was paid in cash goes to the account that was chosen, and to no other', async () => {
  const mobile = '9819100062';
  const { order } = await orderPaid('COD', mobile);
  await show(mobile, { orderDetails: order });
  // Before a way is chosen the button is absent, not just disabled.
  expect(screen.queryByText('PROCEED TO REFUND')).toBeNull();
  await choose('Transfer to UPI');
  // The UPI fields are filled completely before the switch to the bank. The button must then be
  // disabled, which shows that they do not count for the other way.
  await write('Upi Id', 'rohan@upi');
  await write('Phone Number', '9819100062');
  expect(proceed()).toBeEnabled();
  await choose('Transfer to Bank');
  expect(proceed()).toBeDisabled();
  // Long enough to enable the button, yet the request made with it is expected to fail with a
  // message.
  await write('Account Number', '12');
  await write('Account Holder Name', 'Rohan Mehta');
  await write('Bank Name', 'Bank of Demo');
  // The trailing space is deliberate: the request below must carry the code without it.
  await write('IFSC Code', 'DEMO0001234 ');
  await press('PROCEED TO REFUND');
  await screen.findByText('Your refund could not be requested. Please check the details and try again.');
  await press('OK, GOT IT');

  const asked: object[] = [];
  // The handler records the variables of each request, so the assertion sees what was really sent,
  // the number of requests included.
  disturb('createRefundForSampleRejected', (request) => {
    asked.push((JSON.parse(request) as { variables: object }).variables);
    return { data: { createRefundForSampleRejected: '' } };
  });
  // Only this field is written again; the name, bank and code must have survived the failed
  // attempt. The UPI values typed earlier must not appear in the request.
  await write('Account Number', '123456789');
  passTime();
  await press('PROCEED TO REFUND');
  await screen.findByText('Refund Intiated Successfully');
  expect(asked).toEqual([
    {
      orderId: order.id,
      amountToRefund: refundOf(order).amount,
      type: 'REFUND_TO_BANK',
      accountNo: '123456789',
      accountName: 'Rohan Mehta',
      bankName: 'Bank of Demo',
      ifscCode: 'DEMO0001234',
      upiId: '',
      phNumber: '',
    },
  ]);
});

test('where nothing comes back nothing can be asked for', async () => {
  // Three times 499.1 is compared with toBe, which is exact, so a rounding residue from adding
  // decimals would fail the test.
  const paid = [
    { effectiveAmountPaid: 499.1 },
    { effectiveAmountPaid: 499.1 },
    { effectiveAmountPaid: 499.1 },
  ];
  const { order } = await orderPaid('COD', '9819100063');
  // The cast is needed because these line items carry nothing but the refundable tests.
  const withItems = (refundEligibleItems: object[]) =>
    ({ ...order, diagnosticOrderLineItems: [{ refundEligibleItems }] }) as unknown as typeof order;
  expect(refundOf(withItems(paid)).amount).toBe(1497.3);
  // An empty list gives an amount of zero: the total is still shown, but the form is not.
  await show('9819100063', { orderDetails: withItems([]) });
  screen.getByText('₹ 0');
  expect(screen.queryByText('Refund Request')).toBeNull();
});
