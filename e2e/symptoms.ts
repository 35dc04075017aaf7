import { openRoute, signIn, type Journey } from './support.ts';

/** Symptoms lead to a report, and from it to a doctor and to a time for the lab tests that it suggests. */
const symptoms: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, '9800000184');
  await openRoute(page, 'SymptomTracker');
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  await button('PROCEED').click();
  await page.getByText('Patient Details').waitFor();
  await button('PROCEED').click();

  const questions = page.frameLocator('iframe');
  await questions.getByText('Fever', { exact: true }).click();
  await questions.getByRole('button', { name: 'Show my report' }).click();
  await page.getByText('SYSTEM ASSESSMENT REPORT').waitFor();
  await page.getByText('Thank you Asha.').waitFor();

  const download = page.waitForEvent('download');
  await button('DOWNLOAD REPORT').click();
  await download;
  await button('BOOK LAB TESTS').click();
  await page.getByText('Confirm Address').waitFor();

  // The checker that home opens fills the screen: its own pages lead on to a doctor, and back.
  await page.goto(given.url);
  await button('CHECK YOUR SYMPTOMS').click();
  await questions.getByRole('button', { name: 'Close' }).click();
  await button('CHECK YOUR SYMPTOMS').click();
  await questions.getByText('Fever', { exact: true }).click();
  await questions.getByRole('button', { name: 'Show my report' }).click();
  await questions.getByRole('button', { name: /^General Physician/ }).click();
  await page.getByText('GENERAL PHYSICIAN').first().waitFor();
  await button('Back').click();
  await questions.getByRole('button', { name: 'Close' }).click();
  await button('CHECK YOUR SYMPTOMS').waitFor();
};

export default symptoms;
