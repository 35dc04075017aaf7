/*
 * Runs one session through two stages: a doctor call requested from a membership, then a corporate
 * membership activated with a code sent by mail. The second starts on the page that Back returns
 * to.
 */
import { signIn, type Journey } from './support.ts';

/** A member has a doctor call, and gets the benefits of an employer on top. */
const benefits: Journey = async (given) => {
  const { page, backend } = given;
  const mobile = '9800000096';
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last().click();
  await signIn(given, mobile);
  await press('NOT NOW');
  await press(/^My account/i);
  await press(/Orvana & Other Memberships/);
  await press(/VIEW DETAILS/);
  await press(/24x7 doctor on call/);
  await press('PROCEED TO CONNECT');
  await page.getByText('You will receive the call shortly.').waitFor();
  await page.getByText('You will receive the call shortly.').waitFor({ state: 'detached' });
  await press('Back');

  await press('ACTIVATE CORPORATE MEMBERSHIP');
  await page.getByPlaceholder('Enter your corporate email id').fill('me@example.com');
  // Counted before VERIFY is pressed: a count taken afterwards could already include the new code,
  // which could then no longer be told from earlier messages.
  const before = (await backend.sent(mobile)).length;
  await press('VERIFY');
  await press('OK, GOT IT');
  await page.getByPlaceholder('Enter OTP sent to your email').fill(await backend.code(mobile, before));
  await press('SUBMIT');
  await page.getByText('Great !').waitFor();
  await press('OK, GOT IT');
  await press(/VIEW DETAILS, Corporate Care/);
  await page.getByText('Dedicated benefits for You').waitFor();
};

export default benefits;
