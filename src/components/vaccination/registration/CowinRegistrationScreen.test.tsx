/*
 * Walks through a whole registration as a user would, from the filled form over a failed
 * connection to the reference number, against the local backend that hands out the code. A table
 * of cases then checks on the plain model which forms count as complete.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { settings } from '@/config/settings';
import { disturb } from '../../../../jest/showScreen';
import { showWidget } from '../../../../jest/showWidget';
import { CowinRegistrationScreen } from './CowinRegistrationScreen';
import { formOf, isComplete } from './model';
import type { RegistrationParams } from './params';
import { passTime } from '../../../../jest/passTime';

/**
 * Waits until the text appears, whereas type below expects its field to be on the screen already.
 */
const press = async (text: string | RegExp) => userEvent.press(await screen.findByText(text));
const type = (placeholder: string, text: string) =>
  userEvent.type(screen.getByPlaceholderText(placeholder), text);

/**
 * There is no date of birth, so the year starts as '0' and the test has to clear the field before
 * typing.
 */
const rohan = { firstName: 'Rohan', lastName: 'Rao', gender: 'MALE', mobileNumber: '+919830140009' };

/**
 * Takes the last message in the outbox of this number and the first six digits in it. An empty
 * outbox or a message without a code makes it throw, which fails the test.
 */
async function codeFor(mobile: string) {
  const answer = await fetch(`${settings.localBackend}/dev/outbox?mobile=${mobile}`);
  return /\d{6}/.exec(((await answer.json()) as { text: string }[]).at(-1)!.text)![0];
}

test('whoever is vaccinated is registered with the code that their phone received', async () => {
  const params = { patient: rohan } as RegistrationParams;
  await showWidget('9830140001', CowinRegistrationScreen, [], undefined, params);
  screen.getByDisplayValue('Rohan Rao');
  const year = screen.getByPlaceholderText('Enter your year of birth');
  const wrongYear = /^Please check your year of birth/;
  await userEvent.clear(year);
  await userEvent.type(year, '1899');
  await userEvent.clear(year);
  // The field is empty by now, yet the hint of '1899' has to stay, since an empty year is not
  // judged anew.
  expect(screen.getByText(wrongYear)).toBeOnTheScreen();
  await userEvent.type(year, '1986');
  expect(screen.queryByText(wrongYear)).toBeNull();
  await press('Please choose photo ID Type ?');
  await userEvent.press(await screen.findByRole('menuitem', { name: 'PAN Card' }));
  // Typed in small letters to see that the form turns them into capitals.
  await type('Enter number as per selected document', 'abcde1234f');
  screen.getByDisplayValue('ABCDE1234F');

  // The first VERIFY has to fail and leave the form as it was: the second one is pressed without
  // typing anything again.
  const mend = disturb('cowinRegistration', 'noConnection');
  await press('VERIFY');
  await screen.findByText(/^Unable to connect to server/);
  await press('OK, GOT IT');
  mend();
  passTime();
  await press('VERIFY');
  await screen.findByText('An OTP has been sent to XXX XXX 0009');
  await type('Enter the OTP', await codeFor('9830140009'));
  await press('SUBMIT ');
  expect(await screen.findByText(/^REF ID : \d+/)).toBeTruthy();
});

/**
 * Passes isComplete as it stands; the cases below change at most one field of it.
 */
const complete = {
  ...formOf({ ...rohan, dateOfBirth: '1986-01-09' }),
  photoId: 'PAN_CARD' as const,
  photoIdNumber: 'ABCDE1234F',
};
// The refused ones sit close to the limits: '1899' is one year too early, a missing date gives
// '0', '+9198' has 5 characters where 13 are needed, and 'Roh' has three letters where four are.
test.each([
  ['everything', {}, true],
  ['this year', { birthYear: String(new Date().getFullYear()) }, true],
  ['a year long past', { birthYear: '1899' }, false],
  ['no year', { birthYear: formOf({}).birthYear }, false],
  ['a number without its prefix', { phone: '9830140009' }, true],
  ['a number that is still being typed', { phone: '+9198' }, false],
  ['a name of three letters', { name: 'Roh' }, false],
])('a form with %s', (_, change, expected) => {
  expect(isComplete({ ...complete, ...change })).toBe(expected);
});
