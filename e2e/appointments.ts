/*
 * Works through two appointments from the list of consultations. The clinic visit is rescheduled,
 * first without a connection and then with one; the online consultation is cancelled with a reason
 * and then looked up by search. The handler for the camera's dialog is set up before the first
 * click, because that dialog may cover the page at various moments.
 */
import { openRoute, signIn, type Journey } from './support.ts';

/** A member moves a visit to a clinic to another time, and cancels an online consultation. */
const appointments: Journey = async (given) => {
  const { page } = given;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(given, '9800000151');
  await page.getByRole('tab').first().waitFor();
  await openRoute(page, 'Consult');

  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const refusal = page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' });
  // On machines without a camera the application offers to open the settings.
  await page.addLocatorHandler(refusal, () => refusal.click());

  await button('VIEW DETAILS').first().click();
  await page.getByRole('heading', { name: 'CLINIC VISIT' }).waitFor();
  const reschedule = async () => {
    await button('More').click();
    await page.getByRole('menuitem', { name: 'Reschedule Appointment' }).click();
  };
  // The first try must end in a notice about the connection. It is closed before the second try,
  // which goes through the menu again.
  await page.context().setOffline(true);
  await reschedule();
  await page.getByText(/^There is no internet/).waitFor();
  await button('OK, GOT IT').click();
  await page.context().setOffline(false);
  await reschedule();
  await button('ACCEPT').click();
  await page.getByText('APPOINTMENT RESCHEDULED').waitFor();
  await page.getByText('You have 2 free reschedules left.').waitFor();
  await page.getByTestId('button-closeNotice').click();

  await page.getByText('Dr. Rahul Sen').first().click();
  // A double click must open the dialog without marking any text on the page, which the selection
  // read below would show.
  await button('RESCHEDULE').dblclick();
  await button('ACCEPT').waitFor();
  const selected = await page.evaluate(() => String(getSelection()));
  if (selected) throw new Error(`A double click has selected "${selected}".`);
  await page.keyboard.press('Escape');
  // The dialog must be gone before the menu beneath it is used.
  await button('ACCEPT').waitFor({ state: 'detached' });
  await button('More').click();
  await page.getByRole('menuitem', { name: 'Cancel Appointment' }).click();
  await button('CANCEL CONSULT').click();
  await button('Select reason for cancelling').click();
  await page.getByText('Audio Video Issues').click();
  await button('SUBMIT REQUEST').click();
  await page.getByText(/has been cancelled\.$/).waitFor();
  await button('OK, GOT IT').click();

  await button('Search appointments').click();
  await page.getByRole('textbox', { name: /^Search by doctor/ }).fill('rahul');
  // The search is in small letters and must still find the doctor, on a card that now begins with
  // "Cancelled".
  await page.getByRole('button', { name: /^Cancelled .*Dr\. Rahul Sen/ }).waitFor();
  await button('BOOK AGAIN').waitFor();
};

export default appointments;
