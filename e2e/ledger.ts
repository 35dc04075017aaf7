/*
 * Follows one consultation payment through the receipt, the appointment's details, the
 * cancellation and the list of payments. The expected amounts are read from the back end's
 * purchases right after paying and written with its own formatting functions, so the screens are
 * compared with the books and not with fixed numbers. After the cancellation the books are read
 * again for the refund.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from 'playwright-core';
import { accountOf } from '../backend/src/core/accounts.ts';
import { healthCredits, rupees } from '../backend/src/core/money.ts';
import { paidFor, purchasesOf } from '../backend/src/core/purchases.ts';
import { openRoute, signIn, type Journey } from './support.ts';

const MOBILE = '9700000191';
const DOCTOR = 'Dr. Imran Menon';

/** From the doctor's name to a payment by card and health credits. */
async function payByCardAndCredits(page: Page) {
  await page.getByRole('tab', { name: 'Consult' }).click();
  await page.getByPlaceholder(/Search Doctors/).fill('Imran');
  await page.getByText(DOCTOR).first().click();
  await page.getByRole('button', { name: /Book Video Consult/i }).click();
  // Soon before it starts, a consultation can no longer be cancelled.
  await page
    .getByRole('button', { name: /^(?!Today).+, (Few )?Available$/ })
    .first()
    .click();
  await page.getByRole('button', { name: 'PROCEED' }).click();
  await page.getByText('HEALTHY50 applied').waitFor();
  await page.getByText('Asha', { exact: true }).last().click();
  await page.getByRole('button', { name: /^PAY ₹/ }).click();
  // Credits are chosen before the card, which then pays what they leave.
  await page.getByRole('checkbox', { name: /Credits/ }).click();
  await page.getByText('Pay with a New Card').click();
  await page.getByPlaceholder('Card Number').fill('4111111111111111');
  await page.getByPlaceholder('Name on Card').fill('Asha Rao');
  await page.getByPlaceholder(/^Exp Date/).fill('12/39');
  await page.getByPlaceholder('CVV').fill('123');
  // The payment has to wait for the offer: without it ledger would find no offer and throw.
  await page.getByText(/^Get ₹\d+ off with this card/).waitFor();
  await page.getByRole('button', { name: /^SUBMIT AND PAY/ }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Pay', exact: true }).click();
}

/** What the back end has taken and given back. */
function ledger() {
  // Takes the last consultation in the list, so it has to be called before anything else is booked
  // for this account.
  const purchase = purchasesOf(accountOf(MOBILE)).findLast(({ businessLine }) => businessLine === 'consult')!;
  const paid = paidFor(purchase);
  // A part of zero is refused as well, since the later comparisons would prove nothing about a way
  // of paying that was not used.
  if (!paid.bank || !paid.credits || !paid.offer) throw new Error(`Paid otherwise: ${JSON.stringify(paid)}`);
  return { paid, refunds: purchase.refunds };
}

/** What was paid by card, with an offer and in part with health credits stands so in the books, and comes back. */
const journey: Journey = async (given) => {
  const { page, url } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, MOBILE);
  await payByCardAndCredits(page);
  const tells = (text: string | RegExp) => page.getByText(text).last().waitFor();

  await tells('Payment Successful');
  const { paid } = ledger();
  const ways = [`- ${rupees(paid.offer)}`, rupees(paid.bank), healthCredits(paid.credits)];

  // From here on without the questions that follow a booking.
  const open = async (route: string) => {
    await page.goto(url);
    await page.getByRole('tab').first().waitFor();
    await openRoute(page, route);
  };
  // A locator is looked up anew at each use, so the same one finds the payment now and its refund
  // at the end.
  const transaction = page.getByTestId('button-transaction').first();
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();

  await open('MyPaymentsScreen');
  await transaction.getByText('PAYMENT SUCCESSFUL').click();
  await tells('PAYMENT STATUS');
  // Listening starts before the click, or a fast download could be over before anybody waits for
  // it.
  const download = page.waitForEvent('download');
  await page.getByText('VIEW INVOICE').last().click();
  // Latin-1 turns each byte into one character, so the text can be searched among binary data. The
  // replacement below joins what the change of font splits: "(- ) Tj /Rupee 9 Tf (R) Tj /Main 9 Tf
  // (250)" becomes "(- ₹250)", which can be compared with the formatted amount.
  const file = await readFile(await (await download).path(), 'latin1');
  // The sign has a font of its own.
  const receipt = file.replaceAll(/\) Tj \/Rupee[^(]*\(R\)[^(]*\(/g, '₹');
  for (const way of ways) if (!receipt.includes(way)) throw new Error(`The receipt lacks ${way}.`);

  const openDetails = async () => {
    await open('Consult');
    await page.getByText(DOCTOR).first().click();
    await tells('CONSULT DETAILS');
  };
  await openDetails();
  for (const way of ways) await tells(way);
  await button('More').click();
  await page.getByRole('menuitem', { name: 'Cancel Appointment' }).click();
  await tells(/A full refund will be issued/);
  await button('CANCEL CONSULT').click();
  await button('Select reason for cancelling').click();
  await page.getByText('Audio Video Issues').click();
  await button('SUBMIT REQUEST').click();
  await tells(/has been cancelled\.$/);

  const [refund] = ledger().refunds;
  const { amount, healthCredits: credits } = refund!;
  // The bank's part and the credits must return in full, each in its own kind. The offer is left
  // out of the comparison.
  if (amount !== paid.bank || credits !== paid.credits) throw new Error('Not all went back.');
  await openDetails();
  await tells('Refund Initiated');
  await tells(rupees(amount));
  await tells('Health Credits Returned');
  await open('MyPaymentsScreen');
  await transaction.getByText('REFUND PROCESSED').waitFor();
};

export default journey;
