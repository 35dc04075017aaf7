/*
 * Holds back the price requests for another city until the user has returned to the first one,
 * then lets the late answers in and checks that the price shown has not changed. That first price
 * is read before any change of place and serves again at the end, as the amount expected in the
 * cart.
 */
import type { Request } from 'playwright-core';
import { signIn, type Journey } from './support.ts';

/**
 * A request without a body counts as no match, because the empty text lacks the name of the query.
 */
const asksPricesElsewhere = (request: Request) => {
  const asked = request.postData() ?? '';
  return asked.includes('findDiagnosticsWidgetsPricing') && !asked.includes('"cityID":9');
};

/** A member changes the city while prices load, hears where nobody comes, and puts a package into the cart. */
const labTests: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, '9800000171');
  await page.getByText('Lab Tests', { exact: true }).click();
  await page.getByTestId('button-cross').click();

  const place = (name: string) => page.getByRole('button', { name: `Sample collection address, ${name}` });
  const goTo = async (area: string) => {
    await page.getByPlaceholder('Search for street name').fill(area);
    await page.getByRole('button', { name: area }).click();
  };
  const price = page.getByText(/^₹[\d,]+$/).first();
  const inHyderabad = await price.textContent();

  // Held for as few steps as can be: the page gives up waiting for prices after a while.
  let letGo = () => {};
  // The executor runs at once, so letGo is the real resolver before the route is set up. After it
  // is called, later requests pass without a wait.
  const released = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  await page.route('**/graphql', async (route) => {
    if (asksPricesElsewhere(route.request())) await released;
    await route.fallback();
  });
  // Waiting starts before the clicks, so that a quick request is not missed. It is awaited before
  // the next change of place, which makes sure that an outdated answer is really under way.
  const asked = page.waitForRequest(asksPricesElsewhere);
  await place('Hyderabad 500033').click();
  await goTo('Jasmine Park');
  await asked;
  await place('Bengaluru 560034').click();
  await goTo('Palm Lagoon');
  await page.getByText('This location is Unserviceable').waitFor();
  await page.getByText('CHANGE LOCATION').click();
  await goTo('Sunbird Hill');
  await place('Hyderabad 500033').waitFor();
  const late = page.waitForResponse((answer) => asksPricesElsewhere(answer.request()) && answer.ok());
  letGo();
  await late;
  // Gives the page time to draw the late answer; without the pause a wrong price could appear just
  // after the comparison.
  await page.waitForTimeout(500);
  if ((await price.textContent()) !== inHyderabad) throw new Error('The prices are those of another city.');

  await page.getByText('ADD TO CART').first().click();
  await page.getByText('1 item added').waitFor();
  await page.getByText('View details').click();
  await page.getByText('1 item added to your cart').waitFor();
  await page.getByText(inHyderabad!, { exact: true }).last().waitFor();
  await page.getByText('Show Less').click();
  await page.getByRole('button', { name: 'GO TO CART' }).waitFor();
};

export default labTests;
