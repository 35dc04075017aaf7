import { signIn, type Journey } from './support.ts';

const PRICES = 'findDiagnosticsWidgetsPricing';

/** A member changes the city while prices load, hears where nobody comes, and puts a package into the cart. */
const labTests: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  let letGo = () => {};
  const released = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  await page.route('**/graphql', async (route) => {
    const asked = route.request().postData() ?? '';
    if (asked.includes(PRICES) && asked.includes('"cityID":9')) await released;
    await route.fallback();
  });

  await signIn(given, '9800000171');
  await page.getByText('Lab Tests', { exact: true }).click();
  await page.getByTestId('button-cross').click();
  const place = (name: string) => page.getByRole('button', { name: `Sample collection address, ${name}` });
  const goTo = async (area: string) => {
    await page.getByPlaceholder('Search for street name').fill(area);
    await page.getByRole('button', { name: area }).click();
  };
  const price = page.getByText(/^₹\d+$/).first();

  await place('Hyderabad 500033').click();
  await goTo('Palm Lagoon');
  await page.getByText('This location is Unserviceable').waitFor();
  await page.getByText('CHANGE LOCATION').click();
  await goTo('Jasmine Park');
  await place('Bengaluru 560034').waitFor();
  const inBengaluru = await price.textContent();
  const late = page.waitForResponse(
    (answer) => answer.request().postData()?.includes(`"cityID":9`) === true && answer.ok(),
  );
  letGo();
  await late;
  await page.waitForTimeout(500);
  if ((await price.textContent()) !== inBengaluru) throw new Error('The prices are those of another city.');

  await page.getByText('ADD TO CART').first().click();
  await page.getByText('01 Item added').waitFor();
  await page.getByText('View details').click();
  await page.getByText('01 Item added to your cart').waitFor();
  await page.getByText(inBengaluru!, { exact: true }).last().waitFor();
  await page.getByText('Show Less').click();
  await page.getByRole('button', { name: 'GO TO CART' }).waitFor();
};

export default labTests;
