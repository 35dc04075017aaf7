import { openRoute, signIn, type Journey } from './support.ts';

/** What is done for one of a family is found under their name, also by who signs in again, and changes nobody else. */
const family: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, '9700000177');
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  const text = (name: string | RegExp) => page.getByText(name).last();
  const goHome = async (greeting: string) => {
    await page.goto(given.url);
    await text(greeting).waitFor();
  };

  await page.getByRole('tab', { name: 'Consult' }).click();
  await page.getByRole('tab', { name: 'Hospital Visit' }).click();
  await button('Hyderabad').click();
  await button(/^General Physician/).click();
  await button(/^Book Hospital Visit/).click();
  await page.getByRole('radio').last().click();
  await button('PROCEED').click();
  await button(/^Rohan/).click();
  await button('PAY AT HOSPITAL').click();
  const booked = page.getByRole('dialog', { name: 'Appointment Confirmation' });
  await booked.getByText(/successfully booked/).waitFor();
  await booked.getByRole('button', { name: 'VIEW DETAILS' }).click();
  await text(/^Patient Name\s+Rohan Rao$/).waitFor();

  await goHome('Hi Asha');
  await button('Hi Asha').click();
  await page.getByRole('menuitem', { name: 'Rohan' }).click();
  await text('Hi Rohan').waitFor();
  await openRoute(page, 'MedicineSearch');
  await page.getByRole('textbox', { name: 'Search medicines' }).fill('whey');
  await button(/^ADD .*Chocolate, 500 g/).click();
  await page.getByTestId('quantity').last().waitFor();
  await openRoute(page, 'PharmacyCart');
  await text('For Rohan Rao').waitFor();
  await button('REVIEW ORDER').click();
  await button('PROCEED TO PAY').click();
  await text('Deccan Bank').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Pay', exact: true }).click();
  await text('Payment Successful').waitFor();
  const order = `#${await text(/^72\d{7}$/).textContent()}`;

  await openRoute(page, 'MyAccount');
  await text('Logout').click();
  await text('CONFIRM').click();
  await text('CONTINUE').waitFor();
  await signIn(given, '9700000177');
  await text('Hi Rohan').waitFor();
  await openRoute(page, 'MyOrdersScreen');
  await text(order).waitFor();
  await button('Asha Rao').click();
  await text(order).waitFor({ state: 'detached' });
};

export default family;
