import type { Page } from 'playwright-core';
import { signIn, type Journey } from './support.ts';

const PAY = /^PAY ₹/;

/** From the doctor's name to the checkout, for Asha and without a membership. */
async function chooseDoctor(page: Page) {
  await page.getByRole('tab', { name: 'Consult' }).click();
  await page.getByText('Top Specialities').waitFor();
  await page.getByPlaceholder(/Search Doctors/).fill('Aditi');
  await page.getByText('Dr. Aditi Agarwal').first().click();
  await page.getByRole('button', { name: /Book Video Consult/i }).click();
  await page.getByRole('button', { name: 'PROCEED' }).click();
  await page.getByText('HEALTHY50 applied').waitFor();
  await page.getByText('REMOVE', { exact: true }).first().click();
  await page.getByText('Asha', { exact: true }).last().click();
}

/** As fast as a finger can, whatever comes in between. */
async function tapOften(page: Page, text: string | RegExp) {
  const button = page.getByText(text).last();
  // Waits until it has come to rest and nothing lies over it.
  await button.click({ trial: true });
  const { x, y, width, height } = (await button.boundingBox())!;
  for (let tap = 0; tap < 5; tap++) await page.mouse.click(x + width / 2, y + height / 2);
}

/** A consultation is booked and paid once, through hasty taps, a lost answer, a way back and a bank that refuses. */
const payments: Journey = async (given) => {
  const { page, backend } = given;
  const mobile = '9700000161';
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, mobile);
  await chooseDoctor(page);

  const price = (await page.getByRole('button', { name: PAY }).textContent())!.replace('PAY', '').trim();
  const bank = page.getByText('Deccan Bank');
  await tapOften(page, PAY);
  await bank.waitFor();
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await page.getByText('Patient Details').waitFor();
  await tapOften(page, PAY);
  await bank.waitFor();
  const amount = `₹${Number(price.slice(1))}`;
  await page.getByTestId('amount').getByText(amount).waitFor();

  const isUpdate = (text: string | null) => !!text?.includes('createAndUpdateOrder');
  let isLost = false;
  await page.route('**/*', async (route) => {
    if (isLost || !isUpdate(route.request().postData())) return route.fallback();
    isLost = true;
    await route.fetch();
    return route.abort();
  });
  // Only one tap: a further one may come after the failure and pay anew.
  await bank.last().click();
  await page.getByText(/^Oops! seems like/).waitFor();
  await page.getByRole('button', { name: 'OK, GOT IT' }).click();

  const bankPage = page.getByRole('alertdialog');
  const answerBank = (name: string) => bankPage.getByRole('button', { name, exact: true }).click();
  await tapOften(page, 'Deccan Bank');
  await bankPage.getByText(`Velorahub asks for ${amount}`).waitFor();
  await answerBank('Refuse');
  await page.getByText('Payment Failed').waitFor();
  await tapOften(page, 'RETRY WITH ANOTHER PAYMENT METHOD');
  await page.getByText('Payment Failed').waitFor({ state: 'detached' });
  await page.getByText('Coastal Bank').click();
  await bankPage.waitFor();
  // What tells of the payment must not have to come over the network now.
  await page.route('**/_expo/**', (route) => route.abort());
  await answerBank('Pay');
  await page.getByText('Payment Successful').waitFor();

  const state = await fetch(`${backend.url}/dev/doctor/state?mobile=${mobile}`);
  const { appointments } = (await state.json()) as { appointments: { doctor: string }[] };
  const booked = appointments.filter(({ doctor }) => doctor === 'Dr. Aditi Agarwal').length;
  if (booked !== 1) throw new Error(`There are ${booked} appointments with the doctor.`);
};

export default payments;
