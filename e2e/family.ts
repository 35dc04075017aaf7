/*
 * Follows one account through booking, linking, adding a profile and an address, ordering
 * medicines and signing in again. The stages share what the account has gathered, so their order
 * matters: the link is made before the bills are opened, and the new profile before the greeting
 * is checked. The helpers expect their page to be open already and return once it shows their
 * result.
 */
import dayjs from 'dayjs';
import type { Page } from 'playwright-core';
import { openRoute, signIn, type Journey } from './support.ts';

const MOBILE = '9800000177';

/**
 * Expects the page of profiles to be open. The date picker is confirmed without choosing, so the
 * birth date is whatever it offers first. The final wait keeps the caller from leaving before the
 * new profile is shown.
 */
async function addMother(page: Page) {
  await page.getByTestId('button-ADD NEW PROFILE').click();
  await page.getByTestId('textInput-First Name').fill('Kamala');
  await page.getByTestId('textInput-Last Name').fill('Rao');
  await page.getByTestId('button-dob').click();
  await page.getByText('Confirm', { exact: true }).click();
  await page.getByTestId('button-Female').click();
  await page.getByTestId('skuReminderList').last().click();
  // A menu that is left before it has quite opened makes its library complain.
  await page.waitForTimeout(300);
  await page.getByRole('menuitem', { name: 'Mother', exact: true }).click();
  await page.getByTestId('button-SAVE').click();
  await page.getByTestId('button-CONFIRM').click();
  await page.getByTestId('Kamala Rao').waitFor();
}

/**
 * Starts with a dialog open and cancels it, then finds the place by its postal code instead. The
 * last wait looks for the house inside an address card, so the text typed into the form does not
 * count.
 */
async function addHouseInChennai(page: Page) {
  // Without its permission the phone tells no place.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  await page.getByTestId('button-SEARCH LOCATION').click();
  await page.getByTestId('textInput-Search street, area').fill('600020');
  await page.getByRole('button', { name: 'Drum Market, Chennai, Tamil Nadu, India' }).click();
  await page.getByText(/^Drum Market, .*600020, India$/).waitFor();
  await page.getByTestId('button-CONFIRM LOCATION AND PROCEED').click();
  await page.getByTestId('textInput-Enter House & Society Details').fill('7, Sea View');
  await page.getByTestId('button-HOME').click();
  await page.getByTestId('button-SAVE ADDRESS').click();
  await page.getByTestId('addressCard').filter({ hasText: '7, Sea View' }).waitFor();
}

/** Joins the hospital id of one of the family to that of another, as if both were one person's. */
async function link(page: Page, primary: string, linked: string) {
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  // The names stand also on the page below.
  const shown = (name: string) => page.getByText(name).filter({ visible: true }).last();
  await button('LINK UHID').click();
  await shown(primary).click();
  await button('SELECT PRIMARY UHID').click();
  await button('SELECT').click();
  await shown(linked).click();
  await button('LINK').click();
  await button('YES').click();
  await page.getByText('Your UHID are linked.').waitFor();
}

/** What is done for one of a family is found under their name; who signs in again begins as the account holder. */
const family: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, MOBILE);
  // Without `exact`, a string matches any part of a name and ignores case, unlike in `link`; where
  // several match, the last in the document is taken.
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  const text = (name: string | RegExp) => page.getByText(name).last();

  await page.getByRole('tab', { name: 'Consult' }).click();
  await page.getByRole('tab', { name: 'Hospital Visit' }).click();
  await button('Hyderabad').click();
  await button(/^General Physician/).click();
  await button(/^Book Hospital Visit/).click();
  await page.getByRole('radio').last().click();
  await button('PROCEED').click();
  await button(/^Rohan/).click();
  await button('PAY AT HOSPITAL').click();
  const booked = page.getByRole('dialog', { name: 'Appointment Confirmation' });
  await booked.getByText(/successfully booked/).waitFor();
  await booked.getByRole('button', { name: 'VIEW DETAILS' }).click();
  await text(/^Patient Name\s+Rohan Rao$/).waitFor();

  await openRoute(page, 'ManageProfile');
  await link(page, 'Asha Rao', 'Rohan Rao');
  await openRoute(page, 'BillScreen');
  await text('Velora Hospitals, Lotus Hill').waitFor();
  await text('Town Clinic').waitFor();
  await openRoute(page, 'ManageProfile');
  await addMother(page);
  await openRoute(page, 'AddressBook');
  await button('ADD NEW ADDRESS').click();
  await addHouseInChennai(page);
  // A fresh load drops what the page held in memory, so the greeting shows that the added profile
  // stays the current one.
  await page.goto(given.url);
  await text('Hi Kamala').waitFor();

  await openRoute(page, 'UploadPrescriptionMain');
  await button(/^Select from past prescription/).click();
  // That of Ishaan's last visit.
  const lastVisit = dayjs().subtract(20, 'day').format('DD MMM YYYY');
  // The label is a day counted back from today: on 25 March it begins with 05 Mar.
  await page.getByRole('checkbox', { name: lastVisit }).click();
  await button('UPLOAD').click();
  await button('PROCEED').click();
  // The order must show an address ending in 500033, not the one in Chennai just added with
  // 600020.
  await text(/500033$/).waitFor();
  await button('PLACE ORDER').click();
  await button('GO TO MY ORDERS').click();
  await text(/^#72\d{7}$/).waitFor();

  await openRoute(page, 'MyAccount');
  await text('Logout').click();
  await text('CONFIRM').click();
  await text('CONTINUE').waitFor();
  await signIn(given, MOBILE);
  // The greeting before was for Kamala; a choice of profile that outlived the logout would still
  // show her name.
  await text('Hi Asha').waitFor();
};

export default family;
