import { signIn, type Journey } from './support.ts';

/** A bill that the user photographs or uploads is in its list at once, and gone when it is deleted. */
const records: Journey = async (journey) => {
  const { page } = journey;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(journey, '9800000084');
  await page.getByRole('tab', { name: 'Health Records' }).click();
  await page.getByText('All Profiles').click();
  await page.getByRole('menuitem', { name: 'Asha' }).click();
  await page.getByText('hi Asha!').waitFor();
  await page.getByText('162 cms').waitFor();

  await page.getByRole('button', { name: 'Bills' }).click();
  await page.getByText('Past 2 years').waitFor();
  await page.getByText('ADD BILL').click();
  await page.getByTestId('button-Record date').click();
  await page.getByTestId('button-Confirm').click();
  await page.getByPlaceholder('Enter Record hospital name').fill('Corner Clinic');
  await page.getByPlaceholder('Enter Record bill number').fill('CC-1');
  await page.getByTestId('button-UPLOAD FILE').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Upload Pdf').click();
  const buffer = Buffer.from('%PDF-1.4\n%%EOF');
  await (await chooser).setFiles({ name: 'bill.pdf', mimeType: 'application/pdf', buffer });
  await page.getByTestId('button-removeFile').waitFor();
  await page.getByText('UPLOAD BILL').click();

  await page.getByText('Corner Clinic').waitFor();
  await page.getByText('Self upload').waitFor();
  await page.getByRole('button', { name: 'Options' }).click();
  await page.getByRole('menuitem', { name: 'Delete Bill' }).click();
  await page.getByText('OK', { exact: true }).click();
  await page.getByText('Corner Clinic').waitFor({ state: 'detached' });
  await page.getByText('Past 2 years').waitFor();
};

export default records;
