/*
 * Runs the auth provider between the shared data and the diagnostics cart, and checks how a user
 * is signed in, gets a token, chooses a patient and leaves. Most tests sign in a number, mount the
 * providers through start, call the operations inside act and then read the hooks and the storage.
 * Spies take the place of the sign-in functions where a token has to be refused or missing. The
 * user is signed out and the storage emptied before each test, so none of them builds on another.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Directory } from 'expo-file-system';
import type { PropsWithChildren } from 'react';
import { PubSubTypes } from '@/common/pubSubTypes';
import { useClient } from '@/graphql/client/context';
import { GET_PATIENTS_MOBILE } from '@/graphql/documents/account/profiles';
import * as alerts from '@/platform/alerts';
import { cleverTap } from '@/platform/analytics';
import { subscribe } from '@/platform/bus';
import { callService } from '@/platform/localServices';
import * as signIn from '@/platform/signIn';
import { storage } from '@/platform/storage';
import * as webPages from '@/platform/webPage/stored';
import { store } from '@/store/store';
import { setAgentReferralCode } from '@/store/referralProgram/slice';
import { signInForTests } from '../../jest/signIn';
import { AppCommonDataProvider, useAppCommonData } from './AppCommonData';
import { AuthProvider, useAuth } from './Auth';
import { DiagnosticsCartProvider, useDiagnosticsCart } from './DiagnosticsCart';
import { useAllCurrentPatients } from './patients';
import { keysOnDevice } from '../../jest/keysOnDevice';

/**
 * The order matters: AuthProvider takes its setters from the shared data above it, and the cart
 * below takes the family from the context that AuthProvider fills.
 */
const Providers = ({ children }: PropsWithChildren) => (
  <AppCommonDataProvider>
    <AuthProvider>
      <DiagnosticsCartProvider>{children}</DiagnosticsCartProvider>
    </AuthProvider>
  </AppCommonDataProvider>
);

/**
 * One render reads all five hooks, so current shows them at the same moment. Tests hold on to the
 * result and not to its current value, which is replaced when the providers draw again.
 */
async function start() {
  const { result } = await renderHook(
    () => ({
      auth: useAuth(),
      client: useClient(),
      app: useAppCommonData(),
      cart: useDiagnosticsCart(),
      patients: useAllCurrentPatients(),
    }),
    { wrapper: Providers },
  );
  return result;
}

beforeEach(async () => {
  await signIn.signOut();
  // Emptied after the sign-out, so that anything written while signing out goes as well.
  await storage.removeMany(await storage.allKeys());
});
afterEach(() => jest.restoreAllMocks());

test('fetches the family and selects the account holder', async () => {
  await signInForTests('9700000301');
  const app = await start();
  await act(async () => {
    await app.current.auth.returnAuthToken();
    await app.current.auth.getPatientApiCall();
  });
  const { allCurrentPatients, currentPatient } = app.current.patients;
  expect(allCurrentPatients.length).toBeGreaterThan(1);
  expect(currentPatient?.relation).toBe('ME');
  // The key tells which call loaded the profiles: false after getPatientApiCall, and true after
  // getPatientByLumyx in the registration test.
  expect(await storage.get('callByLumyx')).toBe('false');

  const other = allCurrentPatients.find(({ relation }) => relation !== 'ME');
  // Once the selected id is null, the selection goes by selectUserId on the device. A member other
  // than the account holder is stored, so the result cannot come from the fallback.
  await storage.set('selectUserId', other?.id ?? '');
  await act(async () => app.current.patients.setCurrentPatientId(null));
  await waitFor(() => expect(app.current.patients.currentPatient).toEqual(other));
});

test('a member who was picked and then deleted gives way to the account holder', async () => {
  await signInForTests('9700000306');
  // No member of the loaded family has this id, so the stored choice finds nobody and the member
  // related as ME is taken.
  await storage.set('selectUserId', 'deleted');
  const app = await start();
  await act(async () => {
    await app.current.auth.returnAuthToken();
    await app.current.auth.getPatientApiCall();
  });
  expect(app.current.patients.currentPatient?.relation).toBe('ME');
});

test('registers a new number, also where the push token is an empty text', async () => {
  await signInForTests('9600000305');
  await storage.set('deviceToken', '');
  const app = await start();
  await act(async () => {
    await app.current.auth.returnAuthToken();
    await app.current.auth.getPatientByLumyx();
  });
  expect(app.current.auth.mobileAPICalled).toBe(true);
  expect(app.current.patients.currentPatient?.mobileNumber).toContain('9600000305');
  expect(await storage.get('callByLumyx')).toBe('true');
  // The storage of the tests cannot remove an empty text.
  await storage.set('deviceToken', '"token"');
});

test('builds the client anew only for a new token', async () => {
  await signInForTests('9700000302');
  const app = await start();
  await act(async () => app.current.auth.returnAuthToken());
  // Kept for a comparison by identity. Neither the redraw that setNotificationCount causes nor a
  // second request for the same token may put another object in its place.
  const { client } = app.current;
  await act(async () => app.current.app.setNotificationCount(3));
  await act(async () => app.current.auth.returnAuthToken());
  expect(app.current.client).toBe(client);
});

test('signing out leaves nothing of the user', async () => {
  await signInForTests('9700000303');
  const app = await start();
  const event = jest.spyOn(cleverTap, 'event');
  // Something is put into the places that are checked below, since one that was empty from the
  // start would pass without having been cleared. The bank offer is there for the opposite reason:
  // it has to survive the sign-out.
  await act(async () => {
    await app.current.auth.getFirebaseToken();
    await app.current.auth.getPatientApiCall();
    app.current.cart.addCartItem({ id: 12 });
    app.current.app.setHealthCredits(500);
    app.current.app.setCartBankOffer('10% off');
    store.dispatch(setAgentReferralCode('FRIEND'));
  });
  const removeFolder = jest.spyOn(Directory.prototype, 'delete');
  const clearWebStorage = jest.spyOn(webPages, 'clearWebStorage');
  // The real function is taken before the spy replaces it. Calling signIn.signOut inside the mock
  // would call the mock again.
  const leave = signIn.signOut;
  jest.spyOn(signIn, 'signOut').mockImplementation(async () => {
    // Screens that are still there go on loading while the service takes its time.
    app.current.app.setHealthCredits(300);
    // By now the credits have been set again, to 300. The test expects them empty in the end, so
    // clearing the values only before this call would not be enough.
    await leave();
  });
  // An answer that is still on its way belongs to nobody any more.
  const late = await act(async () => {
    // Started without waiting, so that the sign-out overtakes it. The catch is attached at once:
    // it turns the rejection into a text to compare and keeps it from going unhandled while
    // signOut is awaited.
    const answer = app.current.auth.getPatientApiCall().catch((error: Error) => error.message);
    await app.current.auth.signOut();
    return answer;
  });
  expect(late).toBe('The user has signed out');

  expect(await keysOnDevice()).toEqual([]);
  // The contexts of a mock hold the object that each call was made on, which tells which folder
  // was deleted.
  expect(removeFolder.mock.contexts).toContainEqual(expect.objectContaining({ uri: '/user' }));
  expect(clearWebStorage).toHaveBeenCalled();
  expect(await signIn.currentUser()).toBeNull();
  // The event may come after signOut has resolved, so it is waited for.
  await waitFor(() => expect(event).toHaveBeenCalledWith('No user on Firebase', expect.anything()));
  const { auth, patients, cart, app: values } = app.current;
  expect(auth).toMatchObject({ authToken: '', allPatients: null });
  expect(patients).toMatchObject({ allCurrentPatients: [], currentPatientId: null });
  expect(cart.cartItems).toEqual([]);
  expect(values).toMatchObject({ healthCredits: '', cartBankOffer: '10% off' });
  expect(store.getState().referralProgram.agentReferralCode).not.toBe('FRIEND');
});

test('the clients of a user who has signed out tell nobody anything', async () => {
  await signInForTests('9700000309');
  const app = await start();
  await act(async () => app.current.auth.returnAuthToken());
  const { auth, client } = app.current;
  // One is the shared client and the other is built apart from it for the same token. The sign-out
  // has to reach both.
  const clients = [client, auth.buildGraphQLClient(auth.authToken)];
  // A query ends as the number of patients or as the message of its error, so Promise.all does not
  // reject and one comparison covers both clients.
  const ask = () =>
    Promise.all(
      clients.map((one) =>
        one.query({ query: GET_PATIENTS_MOBILE, variables: { mobileNumber: '+919700000309' } }).then(
          ({ data }) => data.getPatientByMobileNumber?.patients?.length,
          (error: Error) => error.message,
        ),
      ),
    );
  // Shows that both clients work before the sign-out; without this the refusals below would prove
  // little.
  expect(await ask()).toEqual([3, 3]);
  // These two queries are under way when the user leaves, and the second ask begins afterwards.
  // Both pairs have to end with the same message.
  const onItsWay = ask();
  await act(() => auth.signOut());
  const signedOut = 'The user has signed out';
  expect([await onItsWay, await ask()]).toEqual([
    [signedOut, signedOut],
    [signedOut, signedOut],
  ]);
});

test('one refresh serves everybody whose token was refused', async () => {
  await signInForTests('9700000304');
  // Read before currentUser is replaced, because the real user is needed later to get a token that
  // the service accepts.
  const user = await signIn.currentUser();
  // Gives a useless token at first, so that returnAuthToken equips the client with one that the
  // service will refuse.
  const getIdToken = jest.fn(async (_forced?: boolean) => 'refused');
  jest.spyOn(signIn, 'currentUser').mockResolvedValue({ uid: 'u', getIdToken });
  const app = await start();
  await act(async () => app.current.auth.returnAuthToken());
  getIdToken.mockImplementation(async () => user!.getIdToken(true));
  // Forgets the calls made so far but keeps the new implementation, so that only the refresh is
  // counted below.
  getIdToken.mockClear();

  const answers = await act(async () =>
    Promise.all([app.current.auth.getPatientApiCall(), app.current.auth.getPatientApiCall(true)]),
  );
  expect(answers.every(({ data }) => data?.getPatientByMobileNumber?.patients?.length)).toBe(true);
  // Both requests were refused, yet there is one call, and it was forced. A refresh for each
  // request would give [[true], [true]].
  expect(getIdToken.mock.calls).toEqual([[true]]);
});

describe('a token that cannot be had', () => {
  // Makes a currentUser whose token request fails in the way that the path decides:
  // sign-in/refresh turns down the ended session, while a path that nobody serves gives
  // status-404.
  const refusedBy = (path: string) => async () => ({
    uid: 'u',
    getIdToken: () => callService<string>(path, { refreshToken: 'ended' }),
  });

  test.each([
    ['since the service has ended the session', refusedBy('sign-in/refresh')],
    ['since the device has lost the session', async () => null],
  ])('%s leads to login once, says why and leaves nothing of the user', async (_, currentUser) => {
    await signInForTests('9700000307');
    await storage.set('userLoggedIn', 'true');
    jest.spyOn(signIn, 'currentUser').mockImplementation(currentUser);
    const alert = jest.spyOn(alerts, 'showAlert').mockReturnValue();
    // Collects what is published on the bus, as no navigator is mounted here to act on it.
    const requests: unknown[] = [];
    const stop = subscribe(PubSubTypes.Navigation, (request) => requests.push(request));
    const app = await start();
    // Three operations fail together, and allSettled waits for all of them. One navigation request
    // and one alert afterwards mean that they shared a single ending.
    await act(async () => {
      const { returnAuthToken, getPatientApiCall } = app.current.auth;
      await Promise.allSettled([returnAuthToken(), getPatientApiCall(), returnAuthToken()]);
    });
    stop();
    expect(requests).toEqual([{ name: 'Login', isReset: true }]);
    expect(alert.mock.calls).toEqual([['Please sign in again', expect.stringContaining('expired')]]);
    expect(await keysOnDevice()).toEqual([]);
  });

  test('since nobody answers leaves the user where they are', async () => {
    await signInForTests('9700000308');
    await storage.set('userLoggedIn', 'true');
    // A 404 says nothing about the session, so the error goes to the caller and userLoggedIn
    // stays.
    jest.spyOn(signIn, 'currentUser').mockImplementation(refusedBy('nothing'));
    const app = await start();
    await act(async () => expect(app.current.auth.returnAuthToken()).rejects.toThrow('status-404'));
    expect(await storage.get('userLoggedIn')).toBe('true');
  });
});

test('a sign-in service that never answers ends in a failure', async () => {
  const app = await start();
  // Switched on after start, so that mounting still runs on real timers.
  jest.useFakeTimers();
  const token = await act(async () => {
    // The catch is in place before the clock moves, so the failure that falls within the twenty
    // seconds is already handled.
    const reading = app.current.auth.getFirebaseToken().catch((error: Error) => error.message);
    await jest.advanceTimersByTimeAsync(20_000);
    return reading;
  });
  jest.useRealTimers();
  expect(token).toContain('took too long');
  expect(app.current.auth).toMatchObject({ signInError: true, isSigningIn: false });
});
