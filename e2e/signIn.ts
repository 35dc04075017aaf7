import { openRoute, type Journey } from './support.ts';

/**
 * A family signs in, mistypes the code once, and stays signed in: after a reload, and in another tab. Without a
 * connection they can still sign out, and login is whole again once it is back.
 */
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

  const medicines = page.getByRole('tab', { name: /medicines/i });
  await medicines.waitFor();
  await otherTab.getByRole('tab', { name: /medicines/i }).waitFor();
  await otherTab.close();
  await page.reload();
  await medicines.waitFor();

  await openRoute(page, 'MyAccount');
  await page.getByTestId('button-Logout').click();
  // What login fetches later is not at hand then.
  await (await page.context().newCDPSession(page)).send('Network.clearBrowserCache');
  await page.context().setOffline(true);
  const missing = new Set<string>();
  page.on('requestfailed', (request) => {
    if (request.resourceType() === 'image') missing.add(request.url());
  });
  page.on('requestfinished', (request) => void missing.delete(request.url()));
  await page.getByTestId('button-CONFIRM').click();
  await page.getByTestId('textInput-Enter Mobile Number').fill(mobile);
  await page.getByTestId('button-CONTINUE').click();
  await page.getByText('There is no internet.').waitFor();
  await page.context().setOffline(false);
  await page.getByText('Lab tests with a sample taken at home').waitFor({ state: 'attached' });
  for (const end = Date.now() + 20_000; missing.size > 0; await page.waitForTimeout(100))
    if (Date.now() > end) throw new Error(`Still missing: ${[...missing].join(', ')}`);
};

export default signIn;
