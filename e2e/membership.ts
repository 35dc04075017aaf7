/*
 * Takes one user through two orders for the same 12-month plan and reads the price of one test
 * after each. The first order ends with a refusal and must leave ₹1999; the second is paid and
 * must bring ₹1699. Both rounds run on one page, so each helper has to leave it where the next
 * choosePlan finds BUY NOW.
 */
import { openRoute, signIn, type Journey } from './support.ts';

/** A membership is bought once, through a lost answer and a bank that refuses. Prices are those of members only then. */
const membership: Journey = async (given) => {
  const { page } = given;
  await signIn(given, '9700000163');
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();

  async function seePrice(price: string) {
    await openRoute(page, 'TestDetails', { itemId: 201, comingFrom: 'SearchTestScene' });
    await page.getByText(price, { exact: true }).first().waitFor();
    await button('Back').click();
    // The click does not wait for the screen to go, and what follows must not find texts on the
    // leaving one.
    await page.getByText('TEST PACKAGE DETAIL').waitFor({ state: 'detached' });
  }
  async function choosePlan() {
    await page.getByText('BUY NOW').first().click();
    await page.frameLocator('iframe').getByRole('button', { name: 'Choose 12 months' }).click();
    await page.getByText('REVIEW ORDER').waitFor();
  }

  let isLost = false;
  await page.route('**/*', async (route) => {
    if (isLost || !route.request().postData()?.includes('createOrderInternal')) return route.fallback();
    // Set before the first await, so an order sent meanwhile is not lost as well.
    isLost = true;
    // The back end receives the order and only its answer is dropped, so the next PROCEED TO PAY
    // repeats an order it already knows.
    await route.fetch();
    return route.abort();
  });
  await choosePlan();
  await button('PROCEED TO PAY').click();
  await button('OK, GOT IT').click();
  await button('PROCEED TO PAY').click();
  const bankPage = page.getByRole('alertdialog');
  await page.getByText('Deccan Bank').last().click();
  await bankPage.getByRole('button', { name: 'Refuse', exact: true }).click();
  await page.getByText('RETRY WITH ANOTHER PAYMENT METHOD').click();
  await button('Back').click();
  // The second Back has to press the button of this screen, not the one just left.
  await page.getByText('REVIEW ORDER').waitFor();
  await button('Back').click();
  await seePrice('₹1999');

  await choosePlan();
  await button('PROCEED TO PAY').click();
  await page.getByText('Coastal Bank').last().click();
  await bankPage.getByText('Velorahub asks for ₹499').waitFor();
  await bankPage.getByRole('button', { name: 'Pay', exact: true }).click();
  await page.getByText('Orvana Membership Activated!').waitFor();
  // One year, not two.
  await page.getByText(new RegExp(`^Valid till: .* ${new Date().getFullYear() + 1}$`)).waitFor();
  await button('RETURN TO HOMEPAGE').click();
  await seePrice('₹1699');
};

export default membership;
