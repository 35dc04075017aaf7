/*
 * Plays the user in the browser and the bank through decide, which settles a payment that was left
 * pending. A first payment fails after a second attempt was held off, and another one succeeds;
 * each result is looked for on the next page that is loaded. The final count comes from the
 * purchases of the back end, not from the screen.
 */
import { accountOf } from '../backend/src/core/accounts.ts';
import { purchasesOf } from '../backend/src/core/purchases.ts';
import { decide } from './bank.ts';
import { openRoute, signIn, type Journey } from './support.ts';

const MOBILE = '9800000173';
const CHECKED = /^Your payment of ₹899.50 is being checked by the bank/;

/**
 * Medicines are paid once, however late the bank decides and whatever the user tries meanwhile. Whoever comes back is
 * told once what became of the payment.
 */
const lateBank: Journey = async (given) => {
  const { page, url } = given;
  // Compared below as text with the time of a payment, which works because ISO times in UTC sort
  // in the order of time. It keeps earlier purchases of the account out of the count.
  const begun = new Date().toISOString();
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, MOBILE);
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();

  await openRoute(page, 'MedicineSearch');
  await page.getByRole('textbox', { name: 'Search medicines' }).fill('whey');
  await button(/^ADD .*Chocolate, 500 g/).click();
  await button(/^One more of/).waitFor();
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
  // The first payment is still open, so this attempt must end in the notice and not at the bank.
  // The decision comes after it for that reason.
  await order();
  await page.getByText(CHECKED).last().waitFor();
  await button('OKAY, PROCEED').click();
  decide(MOBILE, 'failure');
  await page.goto(`${url}/medicinecart`);
  await hear('Payment Failed');

  // The cart is as it was, and can be ordered.
  await payAndLeave('Google Pay');
  decide(MOBILE, 'success');
  await page.goto(url);
  await hear('Payment Successful', 'Your order of ₹899.50 is placed');
  await page.goto(`${url}/medicinecart`);
  await page.getByText('Your cart is empty').waitFor();
  // count() does not wait, so the empty cart is awaited first; otherwise the check could pass
  // before the page has drawn anything.
  if (await page.getByText('Payment Successful').count()) throw new Error('The payment is told twice.');

  // The failed attempt drops out by its status, which leaves exactly one payment to be found.
  const paid = purchasesOf(accountOf(MOBILE)).filter(
    ({ businessLine, payment }) =>
      businessLine === 'pharma' && payment?.status === 'TXN_SUCCESS' && payment.at > begun,
  ).length;
  if (paid !== 1) throw new Error(`The medicines are paid ${paid} times.`);
};

export default lateBank;
