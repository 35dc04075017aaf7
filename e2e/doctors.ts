import { signIn, type Journey } from './support.ts';

/** Somebody whose knee hurts finds a doctor for it. */
const doctors: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, '9800000041');
  await page.getByRole('tab', { name: /appointments/i }).click();
  await page.getByRole('button', { name: 'FIND A DOCTOR' }).click();
  await page.getByText('Top Specialities').waitFor();

  await page.getByPlaceholder(/Search Doctors/).fill('knee');
  await page.getByRole('button', { name: /^knee pain/i }).click();
  const first = page.getByTestId(/^button-doctorCard-/).first();
  await first.getByText('Orthopaedician').waitFor();

  await first.click();
  await page.getByRole('heading', { name: /^Dr\. /, level: 1 }).waitFor();
};

export default doctors;
