import { openRoute, signIn, type Journey } from './support.ts';

/** Symptoms lead to a report, and from it to a time for the lab tests that it suggests. */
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
};

export default symptoms;
