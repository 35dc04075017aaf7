import type { Journey } from './support.ts';

/** A family signs in, mistypes the code once, and stays signed in: after a reload, and in another tab. */
const signIn: Journey = async ({ page, url, backend }) => {
  const mobile = '9700000001';
  const otherTab = await page.context().newPage();
  await otherTab.goto(url);
  await otherTab.getByText('Sign in / Sign up').waitFor();
  await page.goto(url);
  await page.getByText('Sign in / Sign up').waitFor();
  await page.getByTestId('textInput-Enter Mobile Number').fill(mobile);
  // A slow finger: what moves when the field loses the focus must not carry the button away.
  await page.getByTestId('button-CONTINUE').click({ delay: 400 });

  await page.getByText('Enter OTP').waitFor();
  const code = await backend.code(mobile);
  await page.keyboard.type(code === '111111' ? '222222' : '111111');
  await page.getByText('Incorrect OTP. You have 2 more tries.').waitFor();
  if (page.url().includes(mobile)) throw new Error(`The address tells the number: ${page.url()}`);
  await page.keyboard.type(code);
  await page.getByText('Please Wait!').waitFor();

  const medicines = page.getByRole('tab', { name: /medicines/i });
  await medicines.waitFor();
  await otherTab.getByRole('tab', { name: /medicines/i }).waitFor();
  await otherTab.close();
  await page.reload();
  await medicines.waitFor();
};

export default signIn;
