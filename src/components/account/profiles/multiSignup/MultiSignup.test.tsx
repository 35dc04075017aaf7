/*
 * Shows the sign-up screen for test mobile numbers and checks what a confirmation leaves behind:
 * navigation requests, relations in the family, stored flags and reported events. The navigation
 * requests come over the bus into one shared list that is emptied before each test. Single
 * mutations are given other answers through disturb, to watch what is sent or to make the
 * confirmation fail.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { onSignOut } from '@/common/session';
import { subscribe } from '@/platform/bus';
import { ports } from '@/helpers/ports';
import { storage } from '@/platform/storage';
import { disturb, showTo } from '../../../../../jest/showScreen';
import { toldBy } from '../../../../../jest/showWidget';
import { MultiSignup } from './MultiSignup';

/**
 * One subscription serves the whole file and keeps pushing into this array, so it is emptied in
 * place by its length and not replaced.
 */
const asked: NavigationRequest[] = [];
subscribe<NavigationRequest>(PubSubTypes.Navigation, (request) => asked.push(request));
beforeEach(() => {
  asked.length = 0;
});

const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const toLogin = { name: 'Login', isReset: true };
const refused = { errors: [{ message: 'INVALID_PATIENT' }] };

/**
 * Finding the name waits until the profiles are on the screen; confirming works only after the row
 * has been pressed.
 */
async function chooseArun() {
  await fireEvent.press(await screen.findByText('Arun Nair'));
  await press('button-CONFIRM');
}

test('the chosen profile becomes the user’s own', async () => {
  const family = await showTo('9622000001', MultiSignup);
  await screen.findByText('+919622000001');
  // Nobody is chosen yet, so this press must not navigate.
  await press('button-CONFIRM');
  expect(asked).toEqual([]);
  await chooseArun();
  await waitFor(() => expect(asked).toEqual([{ name: 'TabBar' }]));
  // Only the chosen profile becomes 'ME'; the other one keeps having no relation.
  expect((await family()).map(({ relation }) => relation)).toEqual([null, 'ME']);
  expect(await storage.getMany(['userLoggedIn', 'multiSignUp'])).toEqual(['true', 'false']);
});

test('the link that brought the user opens over home', async () => {
  const pushTheView = jest.fn();
  // The link router is a port shared with the rest of the program, so the fake put in here is
  // taken out again at the end.
  ports.linkRouter = { pushTheView, handleOpenURL: (routeName) => ({ routeName }) };
  await showTo('9622000004', MultiSignup, {}, { deeplink: 'Doctor' });
  await chooseArun();
  await waitFor(() => expect(pushTheView).toHaveBeenCalledWith({ routeName: 'Doctor' }));
  expect(asked).toEqual([{ name: 'TabBar' }]);
  ports.linkRouter = undefined;
});

test('whoever confirms is reported and credited, not who was current before', async () => {
  const referral = JSON.stringify({ af_referrer_customer_id: 'friend', rewardId: '1' });
  const family = await showTo('9622000003', MultiSignup, {}, { app_referral_data: referral });
  const credited = jest.fn();
  // Catches the referee id that is sent and answers without a record, which must not disturb the
  // confirmation.
  disturb('mutation addReferralRecord', (request) => {
    credited(JSON.parse(request).variables.referralDataInput.refereeId);
    return { data: { addReferralRecord: null } };
  });
  const arun = (await family()).find(({ firstName }) => firstName === 'Arun')!;
  await chooseArun();
  await waitFor(() => expect(credited).toHaveBeenCalledWith(arun.id));
  await toldBy('9622000003', 'Registration Done', { 'Customer ID': arun.id });
});

// An error from the back end, a null patient and no connection at all have to end the same way:
// signed out, back at login and told about it.
test.each([
  ['a refusal', () => refused],
  ['an answer without a profile', () => ({ data: { updatePatient: { patient: null } } })],
  ['a lost connection', 'noConnection' as const],
])('%s signs the user out, who then reads that something went wrong', async (_, fault) => {
  await showTo('9622000002', MultiSignup);
  const happened: string[] = [];
  // In a browser signing out closes what was told before.
  const stop = onSignOut(() => void happened.push('signed out'));
  jest.spyOn(Alert, 'alert').mockImplementation(() => void happened.push('told'));
  disturb('mutation updatePatient', fault);
  await chooseArun();
  await waitFor(() => expect(asked).toEqual([toLogin]));
  expect(await storage.getMany(['userLoggedIn', 'currentPatient'])).toEqual([null, null]);
  // The last entry is compared because the order is the point: an alert shown before the sign-out
  // would leave 'signed out' at the end.
  expect(happened.at(-1)).toBe('told');
  stop();
});
