import type { Page } from 'playwright-core';
import { openRoute, signIn, type Journey } from './support.ts';

/** Each main screen, and what shows that it stands. */
const screens = [
  ['MyAccount', 'Manage Family Members'],
  ['ManageProfile', 'ADD NEW PROFILE'],
  ['NotificationScreen', 'NOTIFICATIONS'],
  ['NotificationSettings', 'Upcoming Appointment Reminders'],
  ['AddressBook', 'ADD NEW ADDRESS'],
  ['EditAddress', 'ADDRESS DETAILS'],
  ['SignUp', 'New Member Details'],
  ['AllSpecialities', 'Other Specialities'],
  ['DoctorSearchListing', /^Doctor Partners/],
] as const;

const pressed = ['button', 'link', 'tab', 'radio', 'checkbox', 'switch', 'menuitem', 'textbox'];

/** What a screen reader would call nothing, or by a name that only tests know. */
async function findNameless(page: Page) {
  const browser = await page.context().newCDPSession(page);
  const { nodes } = await browser.send('Accessibility.getFullAXTree');
  await browser.detach();
  return nodes
    .filter(({ ignored, role }) => !ignored && pressed.includes(role?.value as string))
    .map(({ role, name }) => `${role?.value} "${name?.value ?? ''}"`)
    .filter((control) => /""|"\s+"|\b(button|textInput)-/.test(control));
}

/** Somebody who sees nothing hears what every control does, and is back where they were after a screen. */
const accessible: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['geolocation', 'camera', 'microphone']);
  await signIn(given, '9800000081');
  await page.getByText('My Doctors').waitFor();
  const found = (await findNameless(page)).map((control) => `home: ${control}`);

  const account = page.getByRole('button', { name: 'My account' }).first();
  await account.press('Enter');
  await page.getByText('Manage Family Members').waitFor();
  await page.keyboard.press('Escape');
  await page.waitForFunction(() => document.activeElement?.getAttribute('aria-label') === 'My account');

  for (const [route, text] of screens) {
    await openRoute(page, route);
    await page.getByText(text).locator('visible=true').first().waitFor();
    found.push(...(await findNameless(page)).map((control) => `${route}: ${control}`));
  }
  if (found.length) throw new Error(`Without a name:\n${found.join('\n')}`);
};

export default accessible;
