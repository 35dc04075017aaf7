/*
 * Drives SignUpForm as a user would and compares the family before and after a save. Each test
 * signs in with a mobile number through showTo, which returns a function that reads the family.
 * The cases are completing an unfinished profile, adding a person to a family, and repeating a
 * save that failed.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { storage } from '@/platform/storage';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { SignUpForm, type SignUpFormProps } from './SignUpForm';
import { passTime } from '../../../../../jest/passTime';

const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`textInput-${field}`), text);

/**
 * Confirms the date picker without changing its date, so the birth date is whatever the picker
 * proposes. The relation can be chosen only after its list has been opened, hence the press before
 * it.
 */
async function fillIn(firstName: string, relation = 'Self') {
  await type('First Name *', firstName);
  await type('Last Name *', 'Sen');
  await press('button-dob');
  await fireEvent.press(await screen.findByText('Confirm'));
  await fireEvent.press(screen.getByText('Female'));
  await press('skuReminderList');
  await fireEvent.press(await screen.findByText(relation));
}

/**
 * Tells only that no save is running any more; whether it succeeded is for the test to check.
 */
const saved = () => waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
const shown = (props: SignUpFormProps) => () => <SignUpForm {...props} />;

test('a new user completes the one profile of the number', async () => {
  const family = await showTo('8722000001', shown({}));
  await press('button-Profile');
  await fillIn('Tara');
  await press('button-Save');
  await saved();
  // An empty rest proves that the existing profile was updated and no second one created.
  const [tara, ...others] = await family();
  expect(tara).toMatchObject({ firstName: 'Tara', relation: 'ME', uhid: expect.stringMatching(/./) });
  expect(others).toEqual([]);
  expect(await storage.getMany(['userLoggedIn', 'signUp'])).toEqual(['true', 'false']);
});

test('in a family without an unfinished profile a person is added, and that person is reported', async () => {
  const onNewProfileAdded = jest.fn();
  const family = await showTo('9722000011', shown({ openAsPage: true, onNewProfileAdded }));
  const before = await family();
  await fillIn('Maya', 'Daughter');
  await press('button-Save');
  await saved();
  const after = await family();
  // The family had three members; they must stay as they were, with the new one in fourth place.
  expect(after.slice(0, 3)).toEqual(before);
  expect(after[3]).toMatchObject({ firstName: 'Maya', relation: 'DAUGHTER' });
  // Comparing all the calls also proves that the callback ran exactly once.
  expect(onNewProfileAdded.mock.calls).toEqual([[{ added: true, id: after[3].id, profileData: after[3] }]]);
});

test('a save without a connection says so, keeps the form and can be repeated', async () => {
  const family = await showTo('8722000002', shown({ openAsPage: true }));
  await fillIn('Tara');
  const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  // The update fails from here until reconnect is called.
  const reconnect = disturb('updatePatient', 'noConnection');
  await press('button-Save');
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
  expect(screen.getByTestId('textInput-First Name *')).toHaveDisplayValue('Tara');
  expect(screen.queryByLabelText('Loading')).toBeNull();
  reconnect();
  // Within a second the button takes it for the same press.
  passTime();
  await press('button-Save');
  await saved();
  // The uhid shows that the repeated save went through.
  expect((await family())[0].uhid).toBeTruthy();
});
