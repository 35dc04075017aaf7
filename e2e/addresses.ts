import type { Page } from 'playwright-core';
import { openRoute, signIn, type Journey } from './support.ts';

const press = (page: Page, name: string) => page.getByTestId(`button-${name}`).last().click();
const house = (page: Page) => page.getByTestId('textInput-Enter House & Society Details');
const card = (page: Page, text: string) => page.getByTestId('addressCard').filter({ hasText: text });

/** Fills in what the map cannot know, and saves. */
async function complete(page: Page, text: string, type: string, name?: string) {
  await house(page).fill(text);
  await press(page, type);
  if (name) await page.getByTestId('textInput-Enter address type').fill(name);
  await press(page, 'SAVE ADDRESS');
}

async function searchPlace(page: Page, text: string, suggestion: string) {
  await page.getByTestId('textInput-Search street, area').fill(text);
  await page.getByRole('button', { name: suggestion }).click();
}

async function dragMap(page: Page, right: number, down: number) {
  const map = page.getByTestId('map');
  // Waits until the map takes touches: for a moment a new page ignores the second tap of a double tap.
  await map.hover();
  const box = (await map.boundingBox())!;
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.down();
  await page.mouse.move(x + right, y + down, { steps: 8 });
  await page.mouse.up();
}

/** Addresses are found by position, pin code and name, changed and deleted; a lost connection doubles none. */
const addresses: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 12.9719, longitude: 77.6412 });
  await signIn(given, '9700500001');
  await page.getByRole('tab', { name: /home/i }).waitFor();
  await openRoute(page, 'AddressBook');
  await card(page, 'Lotus Residency').waitFor();

  // By map: from where the user is to the place under the pin.
  await press(page, 'ADD NEW ADDRESS');
  await page.getByText('Cedar Bank, Bengaluru, Bengaluru, Karnataka, 560038, India').waitFor();
  const looked = page.waitForResponse((answer) => answer.url().includes('latlng='));
  await dragMap(page, -90, 60);
  const moved = new URL((await looked).url()).searchParams.get('latlng')!.split(',').map(Number);
  if (!(moved[0]! > 12.9719 && moved[1]! > 77.6412)) throw new Error(`The map went the wrong way: ${moved}`);
  await press(page, 'CONFIRM LOCATION AND PROCEED');
  await complete(page, '12, Lake View', 'HOME');
  await card(page, '12, Lake View').waitFor();

  // By pin code, with the answer lost on the way: the address is there, and once.
  await press(page, 'ADD NEW ADDRESS');
  await press(page, 'CHANGE');
  await searchPlace(page, '600020', 'Drum Market, Chennai, Tamil Nadu, India');
  await page.getByText(/^Drum Market, .*600020, India$/).waitFor();
  await press(page, 'CONFIRM LOCATION AND PROCEED');
  await page.route('**/graphql', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await complete(page, '7, Beach Road', 'OFFICE');
  await page.getByRole('alertdialog').getByRole('button').click();
  await page.unroute('**/graphql');
  // Within a second a button takes a further press for the same one.
  await page.waitForTimeout(1100);
  await press(page, 'SAVE ADDRESS');
  await card(page, '7, Beach Road').waitFor();

  // By name, for an address that is there already.
  await card(page, '12, Lake View').click();
  await press(page, 'CHANGE');
  await searchPlace(page, 'Jasmi', 'Jasmine Park, Bengaluru, Karnataka, India');
  await page.getByText(/^Jasmine Park, /).waitFor();
  await press(page, 'CONFIRM LOCATION AND PROCEED');
  await page.context().setOffline(true);
  await complete(page, '3, Park Street', 'OTHER', 'Gym');
  await page.getByRole('alertdialog').getByRole('button').click();
  await page.context().setOffline(false);
  await page.waitForTimeout(1100);
  await press(page, 'SAVE ADDRESS');
  await card(page, '3, Park Street, Jasmine Park').waitFor();

  await card(page, '7, Beach Road').getByTestId('button-deleteAddress').click();
  await card(page, '7, Beach Road').waitFor({ state: 'detached' });
  const left = await page.getByTestId('addressCard').count();
  if (left !== 3) throw new Error(`${left} addresses in place of 3`);
};

export default addresses;
