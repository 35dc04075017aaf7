/*
 * Runs the sign-up screen with a prefilled patient and checks both what the back end holds and
 * where the user is sent. `showTo` opens the screen for a number and gives a function that fetches
 * the family, while `disturb` makes one operation fail until the function it returns is called.
 * Navigation requests gather in `asked`.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { subscribe } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { SignUp } from './SignUp';
import { passTime } from '../../../../../jest/passTime';

const asked: NavigationRequest[] = [];
subscribe<NavigationRequest>(PubSubTypes.Navigation, (request) => asked.push(request));
beforeEach(() => {
  // Emptied in place, because the subscription above keeps writing to this same array.
  asked.length = 0;
});

const patient = { firstName: 'Tara', lastName: 'Sen', gender: 'FEMALE', dateOfBirth: '1990-02-28' };
const asNewProfile = { preVeloraUser: 'true' };

async function save() {
  // SAVE is enabled only when the form is complete, so this also waits for the prefill.
  await waitFor(() => expect(screen.getByTestId('button-SAVE')).toBeEnabled());
  // Within a second the button takes it for the same press.
  passTime();
  await fireEvent.press(screen.getByTestId('button-SAVE'));
}

test('who is not among the patients of the number is added once, as the account holder', async () => {
  const tell = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const family = await showTo('9622000011', SignUp, { patient }, asNewProfile);
  const accept = disturb('mutation addNewProfile', () => ({ errors: [{ message: 'INVALID_NAME' }] }));
  await save();
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
  expect((await family()).map(({ relation }) => relation)).toEqual([null, null]);
  accept();

  // With the query cut off too, the app cannot find out what became of the addition.
  const [stopLosing, reconnect] = [
    disturb('mutation addNewProfile', 'lostAnswer'),
    disturb('query getPatientByMobileNumber', 'noConnection'),
  ];
  await save();
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(2));
  stopLosing();
  reconnect();
  // This attempt can ask for the family first, so Tara must appear once in the list below.
  await save();
  await waitFor(() => expect(asked).toEqual([{ name: 'TabBar' }]));
  expect((await family()).map(({ firstName, relation }) => `${firstName} ${relation}`)).toEqual([
    'Meera null',
    'Arun null',
    'Tara ME',
  ]);
  // `gotIt` is 'true' because the screen was opened with a patient.
  expect(await storage.getMany(['userLoggedIn', 'preVeloraUser', 'gotIt'])).toEqual(['true', null, 'true']);
  expect(await storage.get('selectUserId')).toBe((await family())[2]?.id);
});

test('an update that the back end refuses signs the user out', async () => {
  await showTo('9622000012', SignUp, { patient }, asNewProfile);
  disturb('mutation updatePatient', () => ({ errors: [{ message: 'FORBIDDEN' }] }));
  await save();
  await waitFor(() => expect(asked).toEqual([{ name: 'Login', isReset: true }]));
  // Shows that the session was really ended, beyond the navigation to login.
  expect(await storage.get('phoneNumber')).toBeNull();
});
