import { signIn, type Journey } from './support.ts';

/** A partner's page opens inside the application, can close itself, and cannot read what the device keeps. */
const careProgramme: Journey = async (given) => {
  const { page } = given;
  await signIn(given, '9700000031');
  await page
    .getByText(/manage diabetes/i)
    .first()
    .click();
  const view = page.locator('iframe[title="Care programme"]');
  const programme = view.contentFrame();
  await programme.getByText('When to measure').waitFor();
  const seen = await programme.locator('body').evaluate(() => {
    try {
      return Object.keys(parent.localStorage);
    } catch {
      return undefined;
    }
  });
  if (seen) throw new Error(`The page of the partner reads the storage: ${seen.join(', ')}`);
  await programme.getByText('Back to the application').click();
  await view.waitFor({ state: 'detached' });
};

export default careProgramme;
