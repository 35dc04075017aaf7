import type { Journey } from './support.ts';

/** Escape and the browser's "back" close what lies on top, one thing at a time, and stay in the application. */
const backKey: Journey = async ({ page, url }) => {
  await page.clock.install();
  await page.goto(url);
  await page.getByRole('textbox').first().fill('9800000002');
  const login = page.getByText('CONTINUE', { exact: true });
  await login.click();
  const codeBoxes = page.getByTestId('OTPVIEW');
  await codeBoxes.waitFor();

  // A code that cannot be sent again makes the application say so in the system's dialog.
  await page.route('**/graphql', (route) =>
    route.request().postData()?.includes('resendOtp') ? route.abort() : route.continue(),
  );
  await page.clock.runFor(31_000);
  await page.getByTestId('button-sendOnSms').click();
  const dialog = page.getByRole('alertdialog', { name: 'Error' });
  await dialog.waitFor();
  const stays = await dialog.evaluate((element) => {
    document.querySelectorAll<HTMLElement>('input').forEach((field) => field.focus());
    return element.contains(document.activeElement);
  });
  if (!stays) throw new Error('The focus can leave the dialog.');
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });
  if (!(await codeBoxes.isVisible())) throw new Error('Closing the dialog also left the screen below it.');

  await page.keyboard.press('Escape');
  await login.waitFor();
  // Within a second the button takes a further press for the same one.
  await page.waitForTimeout(1100);
  await login.click();
  await codeBoxes.waitFor();
  // The page stays where it is, so the browser never reports the navigation that this waits for.
  await page.goBack({ timeout: 2000 }).catch(() => {});
  await login.waitFor();
};

export default backKey;
