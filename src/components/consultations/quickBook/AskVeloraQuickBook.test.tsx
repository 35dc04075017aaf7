/*
 * Renders the quick booking form for a signed-in test patient and checks what the user gets to see
 * after a failed request, a lost answer and a wrong entry. Every test opens the form through
 * showTo, changes fields by their label with enter, and breaks the askVeloraLead request with
 * disturb where it needs a failure.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { disturb, showTo } from '../../../../jest/showScreen';
import { AskVeloraQuickBook } from './AskVeloraQuickBook';
import { passTime } from '../../../../jest/passTime';

const field = (name: string) => screen.getByLabelText(name);
async function enter(name: string, text: string) {
  // The form starts filled from the patient's profile, so the old text has to go first. An empty
  // text stops here and leaves the field empty.
  await userEvent.clear(field(name));
  if (text) await userEvent.type(field(name), text);
}

test('asks the desk for a call, again after a failure with what was entered', async () => {
  await showTo('9813104001', AskVeloraQuickBook, { ctAttributes: { 'Speciality Name': 'Cardiology' } });
  expect(field('Mobile Number')).toHaveProp('value', '9813104001');
  // An empty email is accepted, so the form can still be sent below.
  await enter('Email ID', '');
  await enter('Mobile Number', '9812390000');

  const end = disturb('askVeloraLead', () => ({ errors: [{ message: 'INVALID_MOBILE_NUMBER' }] }));
  await userEvent.press(screen.getByText('Submit'));
  await screen.findByText('Something went wrong.');
  end();
  await userEvent.press(screen.getByText('OK, GOT IT'));
  // The number typed by the user is still there, not the 9813104001 from the profile, so a failure
  // does not reset the form.
  expect(field('Mobile Number')).toHaveProp('value', '9812390000');
  // The button takes no second press within a second.
  passTime();
  await userEvent.press(screen.getByText('Submit'));
  await screen.findByText('Submitted successfully');
});

test('does not call a request failed that may have arrived', async () => {
  await showTo('9813104003', AskVeloraQuickBook);
  disturb('askVeloraLead', 'lostAnswer');
  await userEvent.press(screen.getByText('Submit'));
  expect(await screen.findByText(/cannot tell yet whether your request has reached us/)).toBeOnTheScreen();
});

test.each([
  ['Patient Name', 'Asha  Rao', 'Incorrect name'],
  ['Patient Name', 'Asha 2', 'Incorrect name'],
  ['Email ID', 'asha@example.clinic', /^Incorrect email ID/],
  ['Mobile Number', '981234567', 'Incorrect number'],
  ['Mobile Number', '98123456789', 'Incorrect number'],
])('does not send the %s "%s"', async (name, text, error) => {
  await showTo('9813104002', AskVeloraQuickBook);
  // Enabled at first shows that the profile's own values pass, so the one changed field is what
  // turns the button off.
  expect(screen.getByTestId('button-Submit')).toBeEnabled();
  await enter(name, text);
  expect(screen.getByText(error)).toBeOnTheScreen();
  expect(screen.getByTestId('button-Submit')).toBeDisabled();
});
