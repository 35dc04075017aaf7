/*
 * Follows one amount from the cart over the review to the bank. It starts at ₹899.50, and the
 * coupon and the health credits together take off ₹420.25, which leaves ₹479.25 in all three
 * places. The address is changed after that, so the lower amount also has to survive the change.
 */
import { openRoute, signIn, type Journey } from './support.ts';

/** A member orders medicines: the cart opened by its link, the review and the bank ask for the same amount. */
const medicineCart: Journey = async (given) => {
  const { page, url } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, '9800000162');
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();

  await openRoute(page, 'MedicineSearch');
  await page.getByRole('textbox', { name: 'Search medicines' }).fill('whey');
  await button(/^ADD .*Chocolate, 500 g/).click();
  await button(/^One more of/).waitFor();
  await page.goto(`${url}/medicinecart`);

  // Cart and review share this test id. The locator is resolved at each use, so it reads whichever
  // of them is on top.
  const toPay = page.getByTestId('toPay').last();
  await toPay.getByText('₹899.50').waitFor();
  await button('+ Apply Coupon').click();
  await page.getByTestId('button-coupon-ORVANA25').click();
  await page.getByText('with this coupon').click();
  await page.getByTestId('button-useHealthCredits').click();
  await toPay.getByText('₹479.25').waitFor();
  await button('CHANGE').click();
  await page.getByRole('radio', { name: /Cyber Heights/ }).click();
  // The list of addresses has to be gone before the order is reviewed, as it lies over the cart
  // until the choice is taken in.
  await page.getByText('Saved Addresses:').waitFor({ state: 'detached' });

  await button('REVIEW ORDER').click();
  await page.getByText('Delivery Details').waitFor();
  await page
    .getByText(/5th floor, Cyber Heights/)
    .last()
    .waitFor();
  await toPay.getByText('₹479.25').waitFor();
  await button('PROCEED TO PAY').click();
  await page.getByText('Deccan Bank').last().click();
  const bankPage = page.getByRole('alertdialog');
  await bankPage.getByText('Velorahub asks for ₹479.25').waitFor();
  await bankPage.getByRole('button', { name: 'Pay', exact: true }).click();
  await page.getByText('Payment Successful').waitFor();

  // Paying must have emptied the cart, also when it is opened by another route.
  await openRoute(page, 'PharmacyCart');
  await page.getByText('Your cart is empty').waitFor();
};

export default medicineCart;
