/*
 * Tests that the checkout of a package orders once, asks for the amount on its button, and holds
 * back a second sale while an earlier payment is unsettled or not yet known to the user. `show`
 * opens the page with stored values and extra parameters, and `pay` presses the button and returns
 * what the payment page is given. To stand for an earlier payment, tests put the result of `pay`
 * into storage and open the page again.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { getConsultPackageDetailPrePurchase } from '@/api/content';
import { AppRoutes } from '@/common/routes';
import type { PaymentParams } from '@/components/shared/payment/types';
import { GET_INTERNAL_ORDER } from '@/graphql/documents/payments/orders';
import { storage } from '@/platform/storage';
import { reported } from '../../../../../jest/reported';
import { disturb, familyOf } from '../../../../../jest/showScreen';
import { showWidget, whereItLed } from '../../../../../jest/showWidget';
import { signInForTests } from '../../../../../jest/signIn';
import { PackageCheckout } from './PackageCheckout';
import { passTime } from '../../../../../jest/passTime';

/** Opens the checkout of the first plan of a package. */
async function show(mobile: string, stored = {}, more = {}) {
  // `stored` fills the storage before the page opens, and `more` adds route parameters such as the
  // patient for a doctor in one tap. The wait at the end matters, as the button is pressed right
  // afterwards.
  const { client } = await signInForTests(mobile);
  const { data: packageDetailData } = await getConsultPackageDetailPrePurchase('family-doctor');
  const params = { packageDetailData, selectedPlanIndex: 0, ...more };
  await showWidget(mobile, PackageCheckout, [AppRoutes.PaymentMethods], stored, params);
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  return client;
}

async function pay() {
  const button = screen.getByTestId('button-PAY');
  // Three presses in a row, as from an impatient user. Only the first may lead to an order.
  for (let taps = 0; taps < 3; taps += 1) await fireEvent.press(button);
  const [name, params] = (await whereItLed())!;
  expect(name).toBe(AppRoutes.PaymentMethods);
  return params as PaymentParams;
}

test('several taps order once, for what the button says', async () => {
  const client = await show('9829110001');
  expect(screen.getByTestId('button-PAY')).toHaveTextContent('PAY ₹ 999');
  const { paymentId, amount, businessLine } = await pay();
  expect({ amount, businessLine }).toEqual({ amount: 999, businessLine: 'doctorPackage' });
  const variables = { order_id: paymentId };
  // Reads the order back from the back end, so the amount on the button, the one handed to the
  // payment page and the one ordered are all compared.
  const { data } = await client.query({ query: GET_INTERNAL_ORDER, variables });
  expect(data.getOrderInternal?.total_amount).toBe(amount);
});

// Each row holds the status, the text expected at the first press, the member's number and what
// the next press shows. A pending payment goes on blocking the sale, while one that has come
// through blocks it once, until the user has read about it.
test.each([
  ['PENDING', /^Your payment of ₹999 is being checked by the bank/, '9829110002', /being checked/],
  // Who knows that it is paid wants another one.
  ['TXN_SUCCESS', /^Your payment of ₹999 has come through/, '9829110003', 'Elsewhere'],
])(
  'a package whose payment is %s is not sold again before the user knows',
  async (status, why, mobile, next) => {
    await show(mobile);
    const paid = await pay();
    // Also after the application was closed meanwhile.
    await screen.unmount();
    // Remembers the payment as one still to be followed up, with the amount that was asked for, so
    // the page finds it after a restart.
    const bankPayments = JSON.stringify([{ ...paid, asked: paid.amount }]);
    await show(mobile, { bankPayments });
    disturb('query getPaymentStatus', () => ({
      data: { getOrderInternal: { id: '1', payment_order_id: '1', payment_status: status } },
    }));
    await fireEvent.press(screen.getByTestId('button-PAY'));
    await screen.findByText(why);
    await fireEvent.press(screen.getByTestId('button-CLOSE'));
    await waitFor(() => expect(screen.queryByText(why)).toBeNull());
    passTime();
    await fireEvent.press(screen.getByTestId('button-PAY'));
    await screen.findByText(next);
  },
);

test('a doctor in one tap who was paid late for one of the family can be had for another', async () => {
  const mobile = '9829110009';
  const [patient, other] = await (await familyOf(mobile))();
  await show(mobile, {}, { oneTapPatient: patient });
  const paid = await pay();
  await screen.unmount();
  const bankPayments = JSON.stringify([{ ...paid, asked: paid.amount }]);
  await show(mobile, { bankPayments }, { oneTapPatient: other });
  const payment = { id: '1', payment_order_id: '1', payment_status: 'TXN_SUCCESS' };
  disturb('query getPaymentStatus', () => ({ data: { getOrderInternal: payment } }));
  // The paid order was for the first person, so it doesn't stop one for somebody else, and no
  // alert comes in between.
  expect((await pay()).oneTapPatient).toEqual(other);
  await screen.unmount();
  // Nobody has told of the first one yet.
  const stored = { bankPayments: (await storage.get('bankPayments')) ?? '' };
  // The storage is carried over from the previous opening. Buying for the other person must not
  // have used up the news about the first one's payment, which is told now.
  await show(mobile, stored, { oneTapPatient: patient });
  await fireEvent.press(screen.getByTestId('button-PAY'));
  await screen.findByText(/has come through/);
});

test('an order that is refused is said, which is no failed request, and leaves the way open', async () => {
  const mobile = '9829110004';
  await show(mobile);
  // The request succeeds and its answer is a refusal, which is why no API error may be reported
  // while the user still gets a message.
  const end = disturb('createOrderInternal', () => ({ data: { createOrderInternal: { success: false } } }));
  const press = () => userEvent.press(screen.getByTestId('button-PAY'));
  const events = await reported(mobile, press, 2);
  expect(events.map(({ name }) => name)).not.toContain('Patient API_Error');
  await screen.findByText('Oops! seems like we are having an issue. Please try again.');
  await userEvent.press(screen.getByTestId('button-alert'));
  // Lifts the disturbance, so that the next press can order for real and show that the refusal
  // hasn't locked the button.
  end();
  passTime();
  expect((await pay()).paymentId).toBeTruthy();
});
