import { openRoute, signIn, type Journey } from './support.ts';

/**
 * A cart for three people outlives a second sample and a change of an order, whichever way the user leaves them. Then
 * it becomes the order.
 */
const labTestCart: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, '9800000176');
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  const add = async (searched: string, name: RegExp) => {
    await page.getByLabel('Search tests & packages').last().fill(searched);
    await button(name).click();
  };

  await openRoute(page, 'SearchTestScene');
  await add('full body', /^ADD Full Body/);
  await add('hba1c', /^ADD HbA1c/);
  await add('hcg', /^ADD Beta hCG/);
  await add('covid', /^ADD COVID-19/);
  await button('GO TO CART').click();
  for (const name of [/Asha Rao/, /Rohan Rao/, /Ishaan Rao/]) await button(name).click();

  const holdsWhatWasChosen = async () => {
    await openRoute(page, 'AddPatients');
    await page.getByText('03', { exact: true }).last().waitFor();
    await button('CONTINUE').click();
    await button('EDIT ADDRESS').waitFor();
  };
  await holdsWhatWasChosen();

  // Opens a page above the one on which a second sample is booked, as a message can do.
  await openRoute(page, 'YourOrdersTest');
  await button(/^RESAMPLE/).click();
  await page.getByTestId('button-TimeSlots').last().click();
  await button('CHECKOUT').click();
  await page.getByText('Urine Routine & Microscopy').last().waitFor();
  await holdsWhatWasChosen();

  await openRoute(page, 'YourOrdersTest');
  await button(/^ADD TESTS/).click();
  await add('vitamin d', /^ADD Vitamin D/);
  await page.getByText('1 item added').last().waitFor();
  await openRoute(page, 'TESTS');
  await holdsWhatWasChosen();

  // The cart holds no test of the second sample or the changed order, and no overlapping package is offered.
  await page.getByTestId('button-TimeSlots').last().click();
  await button('CHECKOUT').click();
  await button('MAKE PAYMENT').waitFor();
  const review = await page.getByRole('main').last().textContent();
  if (!/Full Body Check-up/.test(review!) || !/HbA1c/.test(review!) || !/Beta hCG/.test(review!))
    throw new Error('Tests have left the cart.');
  if (/Vitamin D|Urine/.test(review!)) throw new Error('The cart has tests of another booking.');
  if (/SELECT PACKAGE/.test(review!)) throw new Error('A package is offered beside one that it overlaps.');
  await button('MAKE PAYMENT').click();
  await page.getByText('Deccan Bank').last().click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Pay', exact: true }).click();
  await page.getByText('+ 3 MORE').click();
  await page.getByText('+ 2 MORE').click();
  const placed = (await page.getByRole('main').last().textContent())!.split('Tests for ').slice(1);
  const names = ['Full Body Check-up', 'HbA1c', 'Beta hCG', 'COVID-19'];
  const ordered = placed.map((part) => names.filter((name) => part.includes(name)).join(', ')).toSorted();
  const chosen = [names.join(', '), 'Full Body Check-up, HbA1c, COVID-19', 'COVID-19'].toSorted();
  if (String(ordered) !== String(chosen)) throw new Error(`What was ordered: ${ordered.join(' | ')}`);
};

export default labTestCart;
