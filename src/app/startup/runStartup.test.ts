import { PubSubTypes, type NavigationRequest } from '@/common/pubSubTypes';
import { subscribe } from '@/platform/bus';
import { storage } from '@/platform/storage';
import { runStartup } from './runStartup';

const never = () => new Promise<never>(() => {});
const requests: NavigationRequest[] = [];
subscribe<NavigationRequest>(PubSubTypes.Navigation, (request) => requests.push(request));

const family = JSON.stringify({
  data: {
    getPatientByMobileNumber: {
      patients: [
        { id: 'a', relation: 'SON' },
        { id: 'b', relation: 'ME' },
      ],
    },
  },
});
const login = { name: 'Login', isReset: true };

beforeAll(() => void jest.useFakeTimers());

/** A back end that takes every request and answers none. */
async function startWith(stored: Record<string, string>, returnAuthToken: () => Promise<string | undefined>) {
  requests.length = 0;
  await storage.removeMany(await storage.allKeys());
  for (const [key, value] of Object.entries(stored)) await storage.set(key, value);
  const start = runStartup({
    returnAuthToken,
    getPatientApiCall: never,
    refreshRemoteConfig: never,
    initDeepLinks: never,
    setSavePatientDetails: jest.fn(),
    setAllPatients: jest.fn(),
    setMobileAPICalled: jest.fn(),
    setCurrentPHRPatientId: jest.fn(),
  });
  await jest.advanceTimersByTimeAsync(12_000);
  await start;
}

test.each<[string, Record<string, string>, NavigationRequest]>([
  ['a new user on login', {}, login],
  ['a signed-in user on home', { userLoggedIn: 'true', currentPatient: family }, undefined],
  ['a signed-in user without a profile on login', { userLoggedIn: 'true' }, login],
  [
    'a half-finished sign-up on home',
    { signUp: 'true', currentPatient: family },
    { name: 'TabBar', isReset: true },
  ],
  ['a broken profile on login', { currentPatient: '{broken' }, login],
])('a back end that hangs still leaves %s', async (_who, stored, request) => {
  await startWith(stored, never);
  expect(requests).toEqual([request]);
  await startWith(stored, async () => 'token');
  expect(requests).toEqual([request]);
});

test('a phone without room for anything more shows login, too', async () => {
  const full = jest.spyOn(storage, 'set').mockRejectedValue(new Error('database or disk is full'));
  await startWith({}, never);
  full.mockRestore();
  expect(requests).toEqual([login]);
});
