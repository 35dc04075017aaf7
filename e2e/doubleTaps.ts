import type { Locator } from 'playwright-core';
import { openRoute, signIn, type Journey } from './support.ts';

/** Who taps twice where once is enough gets what one tap does, whatever it brings under the finger. */
const doubleTaps: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, '9800000188');
  const button = (name: string | RegExp) => page.getByRole('button', { name }).locator('visible=true');
  const settled = () => page.waitForTimeout(1000);
  async function expectCount(found: Locator, count: number, what: string) {
    await settled();
    if ((await found.count()) !== count) throw new Error(`${what}: ${await found.count()}, not ${count}`);
  }

  // A row goes, and the next one moves up.
  await openRoute(page, 'MyAccount');
  await openRoute(page, 'AddressBook');
  const addresses = button(/^Delete /);
  await addresses.first().waitFor();
  const count = await addresses.count();
  await addresses.first().dblclick();
  await expectCount(addresses, count - 1, 'addresses');

  // The page below has its arrow in the same place.
  await button('Back').dblclick();
  await settled();
  if (!page.url().endsWith('/MyAccount')) throw new Error(`Back led to ${page.url()}`);

  // "ADD" becomes "REMOVE".
  await openRoute(page, 'SearchTestScene');
  await page.getByLabel('Search tests & packages').last().fill('glucose');
  await button(/^ADD Glucose, Fasting/).dblclick();
  await expectCount(button(/^REMOVE Glucose, Fasting/), 1, 'tests in the cart');
  // A finger has a place, a key has none: it works at once.
  await button(/^REMOVE Glucose, Fasting/).press('Enter');
  await button(/^ADD Glucose, Fasting/).press('Space');
  await expectCount(button(/^REMOVE Glucose, Fasting/), 1, 'tests in the cart by keys');
};

export default doubleTaps;
