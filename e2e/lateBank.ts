import { accountOf } from '../backend/src/core/accounts.ts';
import { purchasesOf } from '../backend/src/core/purchases.ts';
import { finishPayment, paymentOrderOf, type Outcome } from '../backend/src/payments/paymentOrders.ts';
import { openRoute, signIn, type Journey } from './support.ts';

const MOBILE = '9800000173';
const CHECKED = /^Your payment of ₹899.50 is being checked by the bank/;

/** The bank decides at last. */
function decide(outcome: Outcome) {
  const account = accountOf(MOBILE);
  const waiting = purchasesOf(account).filter(({ payment }) => payment?.status === 'PENDING');
  if (waiting.length !== 1) throw new Error(`The bank decides on ${waiting.length} payments.`);
  finishPayment(paymentOrderOf(account, waiting[0]!.paymentOrderId)!, outcome);
}

/**
 * Medicines are paid once, however late the bank decides and whatever the user tries meanwhile. Whoever comes back is
 * told once what became of the payment.
 */
const lateBank: Journey = async (given) => {
  const { page, url } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, MOBILE);
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  const before = purchasesOf(accountOf(MOBILE)).length;

  await openRoute(page, 'MedicineSearch');
  await page.getByRole('textbox', { name: 'Search medicines' }).fill('whey');
  await button(/^ADD .*Chocolate, 500 g/).click();
  await page.getByTestId('quantity').last().waitFor();
  await page.goto(`${url}/medicinecart`);
  await button('CHANGE').click();
  await page.getByRole('radio', { name: /Cyber Heights/ }).click();
  await page.getByText('Saved Addresses:').waitFor({ state: 'detached' });

  const order = async () => {
    await button('REVIEW ORDER').click();
    await button('PROCEED TO PAY').click();
  };
  const payAndLeave = async (way: string) => {
    await order();
    await page.getByText(way, { exact: true }).last().click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Leave pending' }).click();
    await page.getByText(/^(Please Wait|Payment Pending)$/).waitFor();
  };

  const hear = async (...news: string[]) => {
    for (const text of news) await page.getByText(text, { exact: true }).last().waitFor();
    await button('CLOSE').click();
  };

  await payAndLeave('Deccan Bank');
  await page.goto(`${url}/medicinecart`);
  await order();
  await page.getByText(CHECKED).last().waitFor();
  await button('OKAY, PROCEED').click();
  decide('failure');
  await page.goto(`${url}/medicinecart`);
  await hear('Payment Failed');

  // The cart is as it was, and can be ordered.
  await payAndLeave('Google Pay');
  decide('success');
  await page.goto(url);
  await hear('Payment Successful', 'Your order of ₹899.50 is placed');
  await page.goto(`${url}/medicinecart`);
  await page.getByText('Your cart is empty').waitFor();
  if (await page.getByText('Payment Successful').count()) throw new Error('The payment is told twice.');

  const ordered = purchasesOf(accountOf(MOBILE)).slice(before);
  const paid = ordered.filter(({ payment }) => payment?.status === 'TXN_SUCCESS').length;
  if (paid !== 1) throw new Error(`The medicines are paid ${paid} times.`);
};

export default lateBank;
