import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { getConsultPackageDetailPrePurchase } from '@/api/content';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import type { PaymentParams } from '@/components/shared/payment/types';
import { GET_INTERNAL_ORDER } from '@/graphql/documents/payments/orders';
import { subscribe } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { disturb } from '../../../../../jest/showScreen';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { signInForTests } from '../../../../../jest/signIn';
import { PackageCheckout } from './PackageCheckout';

jest.setTimeout(30_000);

/** Opens the checkout of the first plan of a package. */
async function show(mobile: string, stored = {}) {
  const { client } = await signInForTests(mobile);
  const { data: packageDetailData } = await getConsultPackageDetailPrePurchase('family-doctor');
  const params = { packageDetailData, selectedPlanIndex: 0 };
  await showWidget(mobile, PackageCheckout, [AppRoutes.PaymentMethods], stored, params);
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull(), { timeout: 8000 });
  return client;
}

async function pay() {
  const button = screen.getByTestId('button-PAY');
  for (let taps = 0; taps < 3; taps += 1) await fireEvent.press(button);
  const [name, params] = (await whereItLed())!;
  expect(name).toBe(AppRoutes.PaymentMethods);
  return params as PaymentParams;
}

/** The shared button rests for a second. */
const rest = () => new Promise((resolve) => setTimeout(resolve, 1100));

const paymentIs = (status: string) =>
  disturb('query getPaymentStatus', () => ({
    data: { getOrderInternal: { id: '1', payment_order_id: '1', payment_status: status } },
  }));

test('who comes back from the payment goes on with the same order, unless its payment has failed', async () => {
  const client = await show('9829110001');
  expect(screen.getByTestId('button-PAY')).toHaveTextContent('PAY ₹ 999');
  const first = await pay();
  expect(first).toMatchObject({ amount: 999, businessLine: 'doctorPackage' });
  const variables = { order_id: first.paymentId };
  const { data } = await client.query({ query: GET_INTERNAL_ORDER, variables });
  expect(data.getOrderInternal?.total_amount).toBe(first.amount);

  await rest();
  expect(await pay()).toMatchObject({ paymentId: first.paymentId, orderDetails: first.orderDetails });

  await rest();
  paymentIs('TXN_FAILURE');
  const next = await pay();
  expect(next.paymentId).not.toBe(first.paymentId);
  expect(next.orderDetails.orderId).not.toBe(first.orderDetails.orderId);
});

test.each([
  ['TXN_SUCCESS', 'success', '9829110002'],
  ['PENDING', 'pending', '9829110003'],
])('a payment that is %s is shown, not asked for again', async (status, paymentStatus, mobile) => {
  const moved = jest.fn();
  const forget = subscribe(PubSubTypes.Navigation, moved);
  await show(mobile);
  const { paymentId } = await pay();
  // Also to whoever left, or closed the application, before it was known.
  await screen.unmount();
  await show(mobile, { packagePurchase: await storage.get('packagePurchase') });
  paymentIs(status);
  await fireEvent.press(screen.getByTestId('button-PAY'));
  await waitFor(() => expect(moved).toHaveBeenCalled());
  expect(moved.mock.calls[0][0]).toMatchObject({
    name: AppRoutes.PackagePaymentStatus,
    isReset: true,
    params: { paymentId, paymentStatus },
  });
  forget();
});

test('an order that is refused is said, and leaves the way open', async () => {
  await show('9829110004');
  const end = disturb('createOrderInternal', () => ({ data: { createOrderInternal: { success: false } } }));
  await userEvent.press(screen.getByTestId('button-PAY'));
  await screen.findByText('Oops! seems like we are having an issue. Please try again.');
  await userEvent.press(screen.getByTestId('button-alert'));
  end();
  await rest();
  expect((await pay()).paymentId).toBeTruthy();
});
