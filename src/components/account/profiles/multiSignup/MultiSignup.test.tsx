import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { subscribe } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { disturb, showTo } from '../testFrame';
import { MultiSignup } from './MultiSignup';

const asked: NavigationRequest[] = [];
subscribe<NavigationRequest>(PubSubTypes.Navigation, (request) => asked.push(request));
beforeEach(() => {
  asked.length = 0;
});

const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const toLogin = { name: 'Login', isReset: true };
const refused = { errors: [{ message: 'INVALID_PATIENT' }] };

async function chooseArun() {
  await fireEvent.press(await screen.findByText('Arun Nair'));
  await press('button-CONFIRM');
}

test('the chosen profile becomes the user’s own, also on the second try', async () => {
  const family = await showTo('9622000001', MultiSignup);
  await screen.findByText('+919622000001');
  await press('button-CONFIRM');
  const reconnect = disturb('mutation updatePatient', 'noConnection');
  await chooseArun();
  await screen.findByText(/This was not saved/);
  expect(asked).toEqual([]);
  reconnect();
  await new Promise((resolve) => setTimeout(resolve, 1100));
  await press('button-CONFIRM');
  await waitFor(() => expect(asked).toEqual([{ name: 'TabBar' }]));
  expect((await family()).map(({ relation }) => relation)).toEqual([null, 'ME']);
  expect(await storage.getMany(['userLoggedIn', 'multiSignUp'])).toEqual(['true', 'false']);
});

test.each([
  ['a refusal', refused],
  ['an answer without a profile', { data: { updatePatient: { patient: null } } }],
])('%s signs the user out', async (_, answer) => {
  await showTo('9622000002', MultiSignup);
  disturb('mutation updatePatient', () => answer);
  await chooseArun();
  await waitFor(() => expect(asked).toEqual([toLogin]));
  expect(await storage.getMany(['userLoggedIn', 'currentPatient'])).toEqual([null, null]);
});
