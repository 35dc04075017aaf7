/*
 * Drops chosen cart requests by their number and checks that the quantity on the screen agrees
 * with what was saved. A loss that the repeat does not mend must end in a message and a return to
 * the last saved state. Afterwards the search is tried with a word that finds nothing and with a
 * medicine that has to be procured.
 */
import type { Route } from 'playwright-core';
import { openRoute, signIn, type Journey } from './support.ts';

const RESULTS = 'Results for "metformin"';

/** A member finds a medicine, takes a month's supply, taps away on a bad network, and has another one found. */
const medicines: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, '9800000161');

  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  const quantity = page.getByTestId('quantity').last();
  const expectQuantity = (count: number) => quantity.getByText(String(count), { exact: true }).waitFor();

  await page.getByRole('textbox', { name: /^Search for/ }).fill('metformin');
  await button('View All Results In Medicines').click();
  await page.getByText(RESULTS).waitFor();

  let changes = 0;
  const lost = new Set<number>();
  await page.route('**/graphql', (route: Route) => {
    if (!route.request().postData()?.includes('saveCartV2')) return route.fallback();
    // Counts from 1, and cart changes alone. Requests 1 and 2 are the first add and its repeat, 3
    // the second add, 4 the change to four strips, 5 the first one from the taps, 6 and 7 the next
    // one and its repeat.
    return lost.has(++changes) ? route.abort() : route.fallback();
  });
  const add = page.getByTestId(/^button-add-/).first();
  // What is lost goes once more by itself.
  lost.add(1).add(2);
  await add.click();
  await button('OKAY').click();
  await quantity.waitFor({ state: 'detached' });

  await add.click();
  await page.getByText('Recommended for monthly purchase').waitFor();
  await expectQuantity(1);
  await button('Add 4 Strip(s)').click();
  await expectQuantity(4);

  // The sixth is the second of those that ten quick taps send.
  lost.add(6).add(7);
  // Taps 0, 3, 6 and 9 take one away and the other six add one. From 4 the count would run 3, 4,
  // 5, 4, 5, 6, 5, 6, 7, 6, so it never reaches zero, where the buttons might go.
  for (let tap = 0; tap < 10; tap++)
    await page
      .getByTestId(tap % 3 ? 'button-more' : 'button-less')
      .last()
      .dispatchEvent('click');
  await button('OKAY').click();
  // The number is taken from the screen, as the lost request decides how many taps count. The
  // reload then shows whether the back end holds the same.
  const shown = Number(await quantity.textContent());
  await page.reload();
  await page.getByText(RESULTS).waitFor();
  await expectQuantity(shown);

  await page
    .getByTestId(/^button-product-/)
    .first()
    .click();
  await page.getByText('In Stock').waitFor();
  await button(/^Proceed to Checkout \(1 items\)/).waitFor();

  await openRoute(page, 'MedicineSearch');
  const field = page.getByRole('textbox', { name: 'Search medicines' });
  await field.fill('zzz');
  await page.getByText(/could not be found/).waitFor();
  await button('Order via Prescription').waitFor();
  await field.fill('glimepiride');
  await page.getByText("Sanvika Glimepiride 1 mg Tablet 15's").last().click();
  await button('FIND FOR ME').click();
  await button('YES, GET IT FOR ME').click();
  await page.getByText(/^We’re trying to procure this medicine for you!/).waitFor();
};

export default medicines;
