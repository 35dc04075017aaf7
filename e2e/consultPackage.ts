/*
 * Takes one package from its list through payment to cancellation, each stage starting on the page
 * that the one before leaves open.
 */
import { signIn, type Journey } from './support.ts';

/** A link leads to the packages of consultations: one is bought, opened, and given back. */
const consultPackage: Journey = async (given) => {
  const { page, url } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, '9700000291');
  await page.getByRole('tab').first().waitFor();

  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  // This loads the application afresh at the address, so the sign-in has to be finished first; the
  // wait for a tab above makes sure of that.
  await page.goto(`${url}/consultpackagelist`);
  await button('VIEW DETAILS: Family Doctor Package').click();
  await button('PROCEED TO PAY').click();
  await button('PAY ₹ 999').click();
  await page.getByText('Deccan Bank').last().click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Pay', exact: true }).click();

  await page.getByText('We are checking your payment status').waitFor();
  await page.getByRole('heading', { name: 'PAYMENT SUCCESSFUL' }).waitFor();
  await page.getByText('Your order of ₹999 is placed').waitFor();
  await button('VIEW PACKAGE').click();
  await page.getByText('4/ 4 left').waitFor();

  await button('Options').click();
  await page.getByRole('menuitem', { name: 'CANCEL SUBSCRIPTION' }).click();
  // The menu entry has the same label; the role of a button picks the one that confirms.
  await button('CANCEL SUBSCRIPTION').click();
  await page.getByText('Package cancelled successfully.').waitFor();
};

export default consultPackage;
