import type { Page } from 'playwright-core';
import { signIn, type Journey } from './support.ts';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

/** From the page of bookings to the bank, which answers as told. */
async function book(page: Page, answer: string) {
  await press(page, 'BOOK A SLOT');
  await chooseSlot(page);
  await page.getByText('NetBanking').click();
  await page.getByText('Deccan Bank').last().click();
  await page.getByRole('alertdialog').getByRole('button', { name: answer, exact: true }).click();
}

/** The first dose for Asha, some days ahead at a hospital, where it is paid in the application. */
async function chooseSlot(page: Page, isBooked = false) {
  await page.getByText('Asha Rao').last().click();
  await page.getByText('DONE', { exact: true }).click();
  await page.getByText('Search city').click();
  await page.getByRole('menuitem', { name: 'Delhi' }).first().click();
  if (isBooked) {
    await page.getByText('Asha already has a booking for this dose.').waitFor();
    await press(page, 'OK, GOT IT');
  }
  await page
    .getByRole('radio', { name: /Hospital/ })
    .nth(4)
    .click();
  await page.getByText('Choose slot').click();
  await page.getByRole('menuitem', { name: /₹/, disabled: false }).first().click();
  await press(page, 'Proceed');
  // The button is still the same one, and takes two quick presses for one.
  await page.waitForTimeout(1100);
  await press(page, 'Proceed to Pay');
}

async function openBookings(page: Page) {
  await page.getByText('Book Covid Vaccination').click();
  await press(page, 'VACCINATION BOOKING');
}

async function cancel(page: Page) {
  await press(page, 'CANCEL BOOKING');
  await press(page, 'Yes');
  await page.getByText('CANCELLED!').waitFor();
}

/** A vaccination is booked once, waits for a slow bank, and is given back with its money. */
const vaccination: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, '9800000194');

  await openBookings(page);
  await book(page, 'Leave pending');
  await page.getByText('Your appointment payment is being verified .').waitFor();
  await cancel(page);
  await press(page, 'Back');

  await openBookings(page);
  await page.getByText('CANCELLED', { exact: true }).waitFor();
  await book(page, 'Pay');
  await page.getByText('SUCCESS!').waitFor();
  await press(page, 'GO TO HOMEPAGE');

  await openBookings(page);
  await press(page, 'BOOK A SLOT');
  await chooseSlot(page, true);
  await page.getByText('Vaccination Booking Failed').waitFor();
  await page.getByText('RETRY!').click();
  await press(page, 'Back');
  await page.getByText('BOOKED', { exact: true }).click();
  await cancel(page);
  await page.getByText(/Your refund against Booking/).waitFor();
};

export default vaccination;
