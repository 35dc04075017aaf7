/*
 * Drives one ticket from opening to closing. The answers come at their own pace, so `reopenUntil`
 * leaves and reopens the ticket until the expected text shows; it relies on the ticket being open
 * when it is called.
 */
import { signIn, type Journey } from './support.ts';

/** An enquiry is raised, answered, replied to and ended by its user. */
const helpDesk: Journey = async (journey) => {
  const { page } = journey;
  await page.context().grantPermissions(['camera', 'microphone']);
  await signIn(journey, '9800000087');
  await page.getByRole('button', { name: 'My account' }).first().click();
  await page.getByText('Need Help', { exact: true }).click();
  await page.getByRole('button', { name: 'Orvana Membership' }).click();
  await page.getByText('A benefit was not applied').click();
  await page.getByPlaceholder('Tell us what went wrong...').fill('The discount is missing');
  await page.getByText('RAISE AN ENQUIRY').click();
  const field = page.getByPlaceholder('Type here…');
  await field.waitFor();
  await page.getByText('The discount is missing').waitFor();

  const goBack = () => page.getByRole('button', { name: 'Back' }).last().click();
  const ticket = page.getByTestId('button-ticketCard').filter({ hasText: 'A benefit was not applied' });
  const previous = page.getByText(/^view previous enquiries$/i);
  /** Comes to the enquiry anew until it stands as expected: the answer takes its time. */
  const reopenUntil = async (text: string) => {
    for (let tries = 0; tries < 5; tries++) {
      const found = page.getByText(text);
      // Both outcomes of the wait become a boolean, so a timeout leads to another try instead of
      // ending the journey. Five tries wait up to 10 seconds in all, not counting the way back and
      // forth.
      if (
        await found.waitFor({ timeout: 2000 }).then(
          () => true,
          () => false,
        )
      )
        return;
      await goBack();
      // An enquiry that is over stands among the previous ones only.
      await ticket.or(previous).first().waitFor();
      // The list is ready once either of the two shows; checking earlier could take a list that is
      // still loading for one without the ticket.
      if (!(await ticket.isVisible())) await previous.click();
      await ticket.click();
    }
    throw new Error(`The enquiry never said "${text}".`);
  };
  await reopenUntil('Customer Response Awaited:');
  await field.fill('It was my order of yesterday');
  await page.getByRole('button', { name: 'Send' }).click();
  await page.getByText('Hi :)').waitFor();
  await page.getByText('OK, GOT IT').click();
  await page.getByText('It was my order of yesterday').waitFor();

  await goBack();
  await previous.click();
  await ticket.click();
  await reopenUntil('Did we resolve your query?');
  await page.getByRole('radio', { name: 'Yes' }).click();
  await page.getByText('SUBMIT FEEDBACK').click();
  await page.getByText('This ticket has now been closed').waitFor();
  // A closed ticket takes no more replies, so its field has to disappear.
  await field.waitFor({ state: 'detached' });
};

export default helpDesk;
