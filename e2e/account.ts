/*
 * Leads one family account through the browser, from notices pushed before the sign-in to an empty
 * device after signing out. In between, hospital ids are linked and separated, the notices read
 * and a setting changed. linkHospitalIds expects the family screen to be open, while readNotices
 * and changeSettings open their own. Signing out comes last, since the check of the storage needs
 * everything before it to have left its traces.
 */
import type { Page } from 'playwright-core';
import { openRoute, signIn, type Journey } from './support.ts';

/**
 * Compares the JSON texts, so arrays are equal by content, but the order of keys in an object
 * counts.
 */
function expectEqual(what: string, found: unknown, wanted: unknown) {
  if (JSON.stringify(found) !== JSON.stringify(wanted))
    throw new Error(`${what}: ${JSON.stringify(found)} in place of ${JSON.stringify(wanted)}`);
}

const notices = [
  { title: 'Time for a check-up', data: { actionLink: 'vudovuderovozi://Test?utm_source=push' } },
  { title: 'Your medicines are on their way', data: { actionLink: 'vudovuderovozi://Medicine' } },
];

async function linkHospitalIds(page: Page) {
  const press = (name: string) => page.getByTestId(`button-${name}`).click();
  // The same person can be on the page more than once, so the last match is taken.
  const member = (name: string) =>
    page.getByRole('button', { name: new RegExp(`^${name} Rao, .*UHID`) }).last();
  await page.getByText('Rohan Rao').waitFor();
  await page.getByText('Ishaan Rao').waitFor();

  // Asha is chosen as the primary one first, then Rohan is linked to her.
  await press('LINK UHID');
  await member('Asha').click();
  await press('SELECT PRIMARY UHID');
  await press('SELECT');
  await member('Rohan').click();
  await press('LINK');
  await press('YES');
  await press('primaryUHID');
  // Both conditions must hold for one button: it is Rohan's, and its name ends in "linked".
  await member('Rohan')
    .and(page.getByRole('button', { name: /linked$/ }))
    .waitFor();

  await press('DELINK');
  await press('SELECT');
  await member('Rohan').click();
  // The button that began this has the same test id, hence the last one.
  await page.getByTestId('button-DELINK').last().click();
  await press('YES');
  await page.getByTestId('button-LINK UHID').waitFor();
}

async function readNotices(page: Page) {
  await openRoute(page, 'NotificationScreen');
  await page.getByRole('button', { name: /^Unread, Your medicines/ }).click();
  await page.getByText('GO TO TESTS').click();
  await page.getByRole('tab', { name: /tests/i, selected: true }).waitFor();
  const unread = await page.evaluate(() =>
    (JSON.parse(localStorage.getItem('allNotification')!) as { isActive: boolean }[]).map(
      (one) => one.isActive,
    ),
  );
  // Only the second notice is pressed in the list; the other is reached through GO TO TESTS. Both
  // must count as read.
  expectEqual('unread notices', unread, [false, false]);
}

async function changeSettings(page: Page) {
  const reminders = page.getByRole('switch', { name: 'Upcoming Appointment Reminders' });
  await openRoute(page, 'NotificationSettings');
  await reminders.click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  // The old screen has to be gone before the next one opens, or its switch could pass for the one
  // that was loaded again.
  await reminders.waitFor({ state: 'detached' });
  await openRoute(page, 'NotificationSettings');
  // One click must have switched the reminders on, and the choice must outlast leaving the screen.
  await reminders.and(page.getByRole('switch', { checked: true })).waitFor();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await reminders.waitFor({ state: 'detached' });
}

/** A family keeps its people and notices in order; after signing out the device knows nobody any more. */
const account: Journey = async (given) => {
  const { page, backend } = given;
  const mobile = '9700400001';
  for (const notice of notices) await backend.post('push', { mobile, text: 'Tap to see it.', ...notice });
  await signIn(given, mobile);
  await page.getByRole('tab', { name: /medicines/i }).waitFor();
  await openRoute(page, 'MyAccount');
  await page.getByText('Asha Rao').waitFor();
  await page.getByText(/^UHID: VLR1\.\d+$/).waitFor();
  await page.getByTestId('button-About Velorahub').click();
  await page.getByTestId('button-Privacy Policy').click();
  await page.frameLocator('iframe').getByRole('heading', { name: 'Privacy Policy' }).waitFor();
  await openRoute(page, 'MyAccount');
  await page.getByTestId('button-Manage Family Members').click();
  await linkHospitalIds(page);
  await readNotices(page);
  await changeSettings(page);

  await openRoute(page, 'MyAccount');
  await page.getByTestId('button-Logout').click();
  await page.getByTestId('button-CONFIRM').click();
  await page.getByText('CONTINUE', { exact: true }).waitFor();
  const kept = await page.evaluate(() => Object.keys({ ...localStorage, ...sessionStorage }));
  // The engagement service knows this device.
  expectEqual(
    'kept on the device',
    kept.filter((key) => key !== 'createCleverTapProifle'),
    [],
  );
  // A fresh start must also ask for a number, so nothing kept elsewhere in the browser signs the
  // user in again.
  await page.reload();
  await page.getByText('CONTINUE', { exact: true }).waitFor();
};

export default account;
