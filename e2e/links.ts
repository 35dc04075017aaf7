import { signIn, type Journey } from './support.ts';

/** An address opens its page: after the sign-in for somebody new here, at once for a signed-in user. */
const links: Journey = async (given) => {
  const { page, url } = given;
  const medicines = page.getByRole('tab', { name: /medicines/i });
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
};

export default links;
