/*
 * Goes from the doctor search to a paid consultation by focusing controls and pressing Space, and
 * has four screens judged on the way. The judge is brought into the browser context before the
 * sign-in, and what it finds is gathered in one list. The journey goes on after a fault and fails
 * at the end, so that one run reports the faults of all four screens.
 */
import type { Locator } from 'playwright-core';
import { bringJudge, faultsOf } from './judge.ts';
import { signIn, type Journey } from './support.ts';

/** Somebody without a pointer buys a consultation; every page and dialog on the way can be read out. */
const keyboard: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await bringJudge(page.context());
  await signIn(given, '9700000166');

  const faults: string[] = [];
  const judge = async (screen: string) => faults.push(...(await faultsOf(page, screen)));
  const press = async (control: Locator) => {
    // No click is sent, so a control that reacts to a pointer alone leaves the next wait
    // unfulfilled.
    await control.focus();
    await page.keyboard.press('Space');
  };
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();

  await press(page.getByRole('tab', { name: 'Consult' }));
  await page.waitForFunction(() => document.title.startsWith('Consult'));
  await page.getByPlaceholder(/Search Doctors/).fill('Aditi');
  await press(button(/Dr\. Aditi Agarwal/));
  await press(button(/Book Video Consult/i));
  const time = page.getByRole('radio').last();
  await press(time);
  await page.getByRole('radio', { checked: true }).last().waitFor();
  // The wait above is content with any checked time; this makes sure that it is the one on which
  // Space was pressed.
  if ((await time.getAttribute('aria-checked')) !== 'true') throw new Error('Space has chosen no time.');
  await judge('Times');
  await press(button('PROCEED'));
  await page.getByText('HEALTHY50 applied').waitFor();
  await judge('Checkout');

  await press(button('Asha'));
  await press(button(/^PAY ₹/));
  await page.getByTestId('amount').waitFor();
  await judge('Payment');
  await press(button('Deccan Bank'));
  await press(page.getByRole('alertdialog').getByRole('button', { name: 'Pay', exact: true }));
  await page.getByRole('status').getByText('Payment Successful').waitFor();
  await judge('Paid');
  await press(button('ENTER MANUALLY'));
  await page.getByRole('dialog', { name: 'Current Location' }).waitFor();
  // Nothing is focused first: the letters arrive only if the dialog has put the focus into its
  // field by itself.
  await page.keyboard.type('Hyd');
  await button('Hyderabad').waitFor();
  // The set keeps one copy of a fault that was reported in the same words more than once.
  if (faults.length) throw new Error(`Against the rules:\n${[...new Set(faults)].join('\n')}`);
};

export default keyboard;
