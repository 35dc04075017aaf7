/*
 * Drives two pages, signed in with one number, against the same cart. His page stays on the review
 * while hers changes what lies behind it, and after each change his next press of the pay button
 * must bring a dialog, not an order. Her page shows the outcome of each step before he presses, so
 * his press does not run ahead of it.
 */
import type { Page } from 'playwright-core';
import { anotherPhone, openRoute, signIn, type Journey } from './support.ts';

/**
 * Two of a family share a medicine cart. While he looks at the review she changes the address and the cart, and pays:
 * he is told each time that he goes on, and orders nothing that he was not shown.
 */
const twoBuyers: Journey = async (given) => {
  const mobile = '9800000163';
  const his = given.page;
  const hers = await anotherPhone(his);
  const button = (phone: Page, name: string | RegExp) => phone.getByRole('button', { name }).last();
  // Waiting until the message is gone keeps the next press from meeting the old dialog.
  const isTold = async (text: string | RegExp) => {
    const message = his.getByRole('dialog').getByText(text);
    await message.waitFor();
    await button(his, 'OKAY, PROCEED').click();
    await message.waitFor({ state: 'detached' });
  };

  for (const phone of [his, hers]) await phone.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, mobile);
  await openRoute(his, 'MedicineSearch');
  await his.getByRole('textbox', { name: 'Search medicines' }).fill('whey');
  await button(his, /^ADD .*Chocolate, 500 g/).click();
  // Her cart is checked further down, so his item has to be in it before she signs in.
  await button(his, /^One more of/).waitFor();
  await signIn({ ...given, page: hers }, mobile);
  await openRoute(hers, 'PharmacyCart');
  await hers.getByTestId('toPay').last().getByText('₹899.50').waitFor();
  await openRoute(his, 'PharmacyCart');
  await button(his, 'REVIEW ORDER').click();
  await his.getByText('Delivery Details').waitFor();

  await button(hers, 'CHANGE').click();
  await hers.getByRole('radio', { name: /Cyber Heights/ }).click();
  await hers.getByText('Saved Addresses:').waitFor({ state: 'detached' });
  await button(his, 'PROCEED TO PAY').click();
  await isTold(/Address: .*Cyber Heights/);

  await hers.getByTestId('button-plus').last().click();
  // 899.50 was the sum for one piece; once it is gone, her second piece counts.
  await hers.getByTestId('toPay').last().getByText('₹899.50').waitFor({ state: 'detached' });
  await button(his, 'PROCEED TO PAY').click();
  // The dot stops at a line end, so name and count share a line, and the break after 2 rules out
  // 20.
  await isTold(/Whey.*: 2\n/);

  await button(hers, 'REVIEW ORDER').click();
  await button(hers, 'PROCEED TO PAY').click();
  await hers.getByText('Deccan Bank').last().click();
  await hers.getByRole('alertdialog').getByRole('button', { name: 'Pay', exact: true }).click();
  await hers.getByText('Payment Successful').waitFor();
  await button(his, 'PROCEED TO PAY').click();
  await isTold(/^Your cart is empty by now/);
  await hers.context().close();
};

export default twoBuyers;
