import { openRoute, signIn, type Journey } from './support.ts';

/** An address opens its page: after the sign-in for somebody new here, at once for a signed-in user. */
const links: Journey = async (given) => {
  const { page, url } = given;
  const medicines = page.getByRole('tab', { name: /medicines/i });
  // Home would ask for them in the middle of the way.
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn({ ...given, url: `${url}/medicine?utm_source=sms` }, '9811300001');
  await medicines.and(page.locator('[aria-selected=true]')).waitFor();

  await page.goto(`${url}/tests`);
  await page.getByRole('tab', { name: /tests/i, selected: true }).waitFor();
  // The browser's address has followed, and leads back to the same page.
  await page.reload();
  await page.getByRole('tab', { name: /tests/i, selected: true }).waitFor();

  await page.goto(`${url}/completeregistration`);
  const name = page.getByRole('textbox').first();
  await name.waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: /home/i, selected: true }).waitFor();

  await page.goto(`${url}/nowhere-at-all`);
  await page.getByRole('tab', { name: /home/i, selected: true }).waitFor();

  // A page that is loaded anew stays, and knows what it was about.
  const speciality = 'DoctorSearchListing?specialities=Cardiology&isOnlineConsultMode=true';
  for (const [address, words] of [
    [speciality, /cardiologist/i],
    ['AddressBook', 'ADDRESS BOOK'],
    ['Consult', 'All Appointments'],
  ] as const) {
    await page.goto(`${url}/${address}`);
    await page.getByText(words).first().waitFor();
    await page.waitForURL(`${url}/${address}`);
    await page.reload();
    await page.getByText(words).first().waitFor();
  }
  await page.goto(url);
  await page.getByRole('tab', { name: /home/i, selected: true }).waitFor();

  // "Back" and "forward" lead through the screens one at a time, and the address with them.
  for (const route of ['ManageProfile', 'AllSpecialities']) {
    await openRoute(page, route);
    await page.waitForURL(`${url}/${route}`);
  }
  // The application answers itself, so the browser never reports the navigation that this waits for.
  await page.goBack({ timeout: 1000 }).catch(() => {});
  await page.waitForURL(`${url}/ManageProfile`);
  await page.getByText('MANAGE FAMILY MEMBERS').waitFor();
  await page.goForward();
  await page.waitForURL(`${url}/AllSpecialities`);
  await page.getByText('Top Specialities').waitFor();
};

export default links;
