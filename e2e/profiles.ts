/*
 * Signs in a new user, adds Self, a son and a daughter, then edits and deletes the son, all on one
 * page. The steps build on each other: members can be added only after the first profile is saved,
 * and the daughter must outlive the son's deletion. The helpers fill in forms, while the journey
 * itself breaks and restores the connection around them. At the end a second user chooses a
 * primary profile in a browser context of their own.
 */
import type { Page } from 'playwright-core';
import { signIn, type Journey } from './support.ts';

const NEW_USER = '8711300001';
const HOSPITAL_PATIENT = '9611300001';

async function pick(page: Page, relation: string) {
  // Home, which lies below, has a menu of its own.
  await page.getByTestId('skuReminderList').last().click();
  // A menu that is left before it has quite opened makes its library complain.
  await page.waitForTimeout(300);
  await page.getByRole('menuitem', { name: relation, exact: true }).click();
}

async function pickBirthday(page: Page) {
  // Needs the form of a profile to be open, and returns only once the chosen date shows in it.
  await page.getByTestId('button-dob').click();
  await page.getByRole('slider', { name: 'Year' }).hover();
  await page.mouse.wheel(0, -440);
  // The wheel has not come to rest yet: it opens 25 years ago and goes back ten more.
  await page.getByText('Confirm', { exact: true }).click();
  // In 2030, for example, only a date ending in 1995 is accepted, so a wheel that stopped early or
  // late fails here.
  const year = new Date().getFullYear() - 35;
  await page
    .getByText(new RegExp(`^\\d+/\\d+/${year}$`))
    .last()
    .waitFor();
}

/**
 * Stops at the press of CONFIRM without waiting for an outcome, because the caller may expect an
 * error, as with Kabir, or the new name, as with Maya.
 */
async function addMember(page: Page, firstName: string, gender: string, relation: string) {
  await page.getByTestId('button-ADD NEW PROFILE').click();
  await page.getByTestId('textInput-First Name').fill(firstName);
  await page.getByTestId('textInput-Last Name').fill('Sen');
  await pickBirthday(page);
  await page.getByTestId(`button-${gender}`).click();
  await pick(page, relation);
  await page.getByTestId('button-SAVE').click();
  await page.getByTestId('button-CONFIRM').click();
}

const png =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

async function changePhoto(page: Page) {
  await page.getByTestId('button-editPhoto').click();
  // Listening starts before the click, since a chooser that opens earlier would be missed; the
  // promise is awaited only afterwards.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('button-CHOOSE FROM GALLERY').click();
  const file = { name: 'kabir.png', mimeType: 'image/png', buffer: Buffer.from(png, 'base64') };
  await (await chooser).setFiles(file);
}

/** A family comes together, with the connection gone at the worst moments, and nobody in it twice. */
const profiles: Journey = async (given) => {
  const { page, url } = given;
  const person = (name: string) => page.getByText(name, { exact: true });
  await signIn(given, NEW_USER);
  await page.getByRole('tab', { name: /home/i }).waitFor();
  await page.goto(`${url}/manageprofile`);

  await page.getByText('No Profile Found').waitFor();
  await page.getByTestId('button-Profile').click();
  await page.getByTestId('textInput-First Name *').fill('Tara');
  await page.getByTestId('textInput-Last Name *').fill('Sen');
  await pickBirthday(page);
  await page.getByTestId('button-GenderOption').filter({ hasText: 'Female' }).click();
  await pick(page, 'Self');
  // Cut only when the form is complete, so that saving is what fails. The second press of Save
  // uses the same entries, which must have survived the dialog.
  await page.context().setOffline(true);
  await page.getByTestId('button-Save').click();
  await page.getByRole('alertdialog').getByRole('button').click();
  await page.context().setOffline(false);
  // Within a second a button takes a further press for the same one.
  await page.waitForTimeout(1100);
  await page.getByTestId('button-Save').click();
  await person('Tara Sen').waitFor();
  await page.getByText(/VLR1\.\d+/).waitFor();

  // The back end adds the son, but neither its answer nor the list of profiles gets through.
  await page.route('**/graphql', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await addMember(page, 'Kabir', 'Male', 'Son');
  await page.getByText('Network Error!').waitFor();
  await page.getByTestId('button-alert').click();
  // Until this is lifted, each matching request reaches the back end and still fails on the page,
  // the repeated save included.
  await page.unroute('**/graphql');
  await page.waitForTimeout(1100);
  await page.getByTestId('button-SAVE').click();
  await page.getByTestId('button-CONFIRM').click();
  await person('Kabir Sen').waitFor();

  await addMember(page, 'Maya', 'Female', 'Daughter');
  await person('Maya Sen').waitFor();
  // A count does not wait for anything, so it is taken after Maya has appeared. The repeated save
  // must have led to one Kabir, not two.
  if ((await person('Kabir Sen').count()) !== 1) throw new Error('The son is there more than once.');

  await person('Kabir Sen').click();
  await changePhoto(page);
  await page.getByTestId('textInput-name@email.com').fill('kabir@example.com');
  await page.getByTestId('button-SAVE').click();
  await page.locator('img[src*="/records/files/"]').waitFor();
  // Opened again to see that the address was kept, not merely typed.
  await person('Kabir Sen').click();
  await page.locator('input[value="kabir@example.com"]').waitFor();
  await page.getByTestId('button-more').click();
  await page.getByTestId('button-Delete Profile').click();
  await page.getByTestId('button-YES').click();
  await person('Kabir Sen').waitFor({ state: 'detached' });
  // An empty page would also satisfy the wait before, so the daughter must still be seen.
  await person('Maya Sen').waitFor();

  // A new context shares no cookies or storage with the first, so this sign-in does not disturb
  // the user there.
  const other = await page.context().browser()!.newContext({ viewport: page.viewportSize() });
  try {
    const patient = await other.newPage();
    await signIn({ ...given, page: patient }, HOSPITAL_PATIENT);
    await patient.getByText('Choose Primary Profile associated with your mobile no.').waitFor();
    await patient.getByTestId('button-UserItem').filter({ hasText: 'Arun Nair' }).click();
    await patient.getByTestId('button-CONFIRM').click();
    await patient.getByRole('tab', { name: /home/i }).waitFor();
  } finally {
    await other.close();
  }
};

export default profiles;
