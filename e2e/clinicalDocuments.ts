/*
 * Signs in, uploads a small PDF made in memory under a new name, and follows it into the list; the
 * steps build on each other and run strictly in order.
 */
import { signIn, type Journey } from './support.ts';

/** A document that the user uploads and names is in the list of the health records, which then leads back to them. */
const clinicalDocuments: Journey = async (journey) => {
  const { page } = journey;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(journey, '9800000085');
  await page.getByRole('tab', { name: 'Health Records' }).click();
  await page.getByRole('button', { name: 'Clinical Documents' }).click();
  await page.getByText('Camp at the office').waitFor();

  await page.getByText('ADD DOCUMENT').click();
  // Listening starts before the click, since a chooser that opens during the click would be
  // missed. The promise is awaited only afterwards; awaiting it here would block before anything
  // opens one.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Upload Pdf').click();
  const buffer = Buffer.from('%PDF-1.4\n%%EOF');
  await (await chooser).setFiles({ name: 'report.pdf', mimeType: 'application/pdf', buffer });
  await page.getByRole('textbox', { name: 'Rename Record Name' }).fill('Eye test');
  await page.getByText('OK', { exact: true }).click();
  await page.getByText('SAVE', { exact: true }).click();

  await page.getByText('Past 7 days').waitFor();
  await page.getByText('Eye test').waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByText('Health Categories').waitFor();
};

export default clinicalDocuments;
