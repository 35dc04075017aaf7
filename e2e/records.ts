/*
 * Walks through the health records of one user: a bill is added and deleted, a report is read and
 * downloaded, and prescribed medicines are put in the cart. The three parts share one page and run
 * in order, each leaving it where the next begins. The bill ends with Back to the records, the
 * report with two, and the order starts from Home.
 */
import type { Page } from 'playwright-core';
import { signIn, type Journey } from './support.ts';

/**
 * Takes the last match, as screens beneath may hold a button of the same name. With a pattern,
 * exact has no effect, so the patterns carry their own ^ where the start matters.
 */
const pressOn = (page: Page) => (name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

/**
 * A bill that the user uploads is in its list at once, and gone when it is deleted; reports can be read; and
 * what a doctor prescribed is ordered with one press.
 */
const records: Journey = async (journey) => {
  const { page } = journey;
  const press = pressOn(page);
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
  // The promise is made before the click that opens the chooser, or the event could pass unheard.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Upload Pdf').click();
  // The file exists only in memory, so the journey needs none on disk.
  const buffer = Buffer.from('%PDF-1.4\n%%EOF');
  await (await chooser).setFiles({ name: 'bill.pdf', mimeType: 'application/pdf', buffer });
  await page.getByTestId('button-removeFile').waitFor();
  await page.getByText('UPLOAD BILL').click();

  await page.getByText('Corner Clinic').waitFor();
  await page.getByText('Self upload').waitFor();
  await page.getByRole('button', { name: 'Options' }).click();
  await page.getByRole('menuitem', { name: 'Delete Bill' }).click();
  await page.getByText('OK', { exact: true }).click();
  // Has to be gone from the list itself; the closing of the dialog would not show that the
  // deletion worked.
  await page.getByText('Corner Clinic').waitFor({ state: 'detached' });
  await page.getByText('Past 2 years').waitFor();
  await press('Back');

  await readReport(page);
  await page.getByRole('tab', { name: 'Home' }).click();
  await orderPrescribed(page);
};

/**
 * Expects the records screen of the chosen profile, and returns to it.
 */
async function readReport(page: Page) {
  const press = pressOn(page);
  await press(/^Test Reports/);
  await page.getByText('Past 7 days').waitFor();
  await page.getByRole('button', { name: 'Complete Blood Count (CBC)' }).first().click();
  await press('History of Haemoglobin');
  await page.getByText('Health Insights').waitFor();
  await press('Close');
  // Awaited only after the press, but listened for before it, so a quick download is not missed.
  const download = page.waitForEvent('download');
  await press('DOWNLOAD TEST REPORT');
  await download;
  await press('Back');
  // Two quick presses count as one.
  await page.waitForTimeout(1000);
  await press('Back');
}

/**
 * Begins at Home and ends in the cart, where one press must have put two items.
 */
async function orderPrescribed(page: Page) {
  const press = pressOn(page);
  await press(/^Aditi Agarwal/);
  await press(/^Online Consult/i);
  await page.getByText(/^Take 1 tablet\(s\) thrice a day/).waitFor();
  await press('ORDER MEDICINES NOW');
  await page.getByText('Item(s) in Your Cart (2)').waitFor();
}

export default records;
