/*
 * Keeps the sign-in state in a store outside React and passes it down, with the operations that
 * change it, through several contexts. createAuth ties the store, the token handling and the
 * sign-out together once, and the provider subscribes to that store, so a change in it draws the
 * provider again. The current patient is chosen from the shared profiles and the selected id. Code
 * for profiles, for a lost session and for the API key is imported only on use.
 * AppCommonDataProvider has to stand above.
 */
import { createContext, use, useEffect, useState, useSyncExternalStore, type PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { firstScreenStands } from '@/common/firstScreen';
import { StorageKeys } from '@/common/storageKeys';
import { sameUser } from '@/common/session';
import { DeliveryPlaceContext, FamilyContext, SelectedPatientContext } from '@/providers/kitContexts';
import type { VeloraClient } from '@/graphql/client/client';
import { ClientProvider } from '@/graphql/client/context';
import { target } from '@/platform/os';
import { storage } from '@/platform/storage';
import { useAppCommonData } from './AppCommonData';
import { createAuthStore, type AuthState, type ProfilesAnswer } from './auth/authStore';
import type { ProfileLists } from './auth/fetchProfiles';
import { createIdToken } from './auth/idToken';
import { isInUse } from './auth/isInUse';
import { createClient } from './auth/lazyClient';
import { usePatientSelection } from './auth/usePatientSelection';
import { signOut } from './auth/signOut';
import { choosePatient } from './choosePatient';

/** Everything that signs somebody in or out, made once for the provider's life. */
function createAuth(lists: ProfileLists) {
  // Answers a refused token: the API key is dropped and a new token is fetched. It uses auth and
  // idToken, which are declared further down, so it may run only once both exist.
  const handleUnauthenticated = (): Promise<string> => {
    auth.change({ velorahubAPIKey: undefined });
    return idToken.forceRefresh();
  };
  const auth = createAuthStore(handleUnauthenticated);
  let leaving: Promise<void> | undefined;
  const leave = () => {
    // Whoever calls during a sign-out gets the promise of the one that runs. It is forgotten at
    // the end, also after a failure, so that the next call starts afresh.
    leaving ??= signOut(auth).finally(() => {
      leaving = undefined;
    });
    return leaving;
  };
  let ending: Promise<void> | undefined;
  const endLostSession = () => {
    const end = async () => {
      // Asked before the import, so that nothing is loaded and nobody is disturbed where the
      // application is not in use.
      if (!(await isInUse())) return;
      const { leaveLostSession } = await (await import('./auth/later')).lostSession();
      // A user who signs out just now, or has done so meanwhile, has not lost the session.
      if (!leaving && (await isInUse())) await leaveLostSession(leave);
    };
    // Several token requests can fail at the same time. They share one run, which is why the user
    // is led to login and told about it once.
    ending ??= end().finally(() => {
      ending = undefined;
    });
    return ending;
  };
  const idToken = createIdToken(auth, endLostSession);
  const { sendOtp, getFirebaseToken, returnAuthToken } = idToken;
  // The code for profiles is loaded when somebody is signed in.
  const profiles = async () => {
    // The check is prepared before the import and made after it. If the user signs out while the
    // code loads, the call ends here, and nothing is fetched for somebody who has left.
    const check = sameUser();
    const { createProfiles } = await (await import('./auth/later')).fetchProfiles();
    check();
    return createProfiles(auth, lists);
  };
  return {
    auth,
    idToken,
    operations: {
      getPatientApiCall: async (withHistory?: boolean) => (await profiles()).getPatientApiCall(withHistory),
      getPatientByLumyx: async (referralCode?: string) => (await profiles()).getPatientByLumyx(referralCode),
      checkIsAppDepricated: async (mobileNumber: string) =>
        (await profiles()).checkIsAppDepricated(mobileNumber),
      sendOtp,
      getFirebaseToken,
      returnAuthToken,
      signOut: leave,
      /** A client of its own for a token, beside the shared one. */
      buildGraphQLClient: (token?: string): VeloraClient => createClient(token ?? '', handleUnauthenticated),
      setAllPatients: (allPatients: ProfilesAnswer | null) => auth.change({ allPatients }),
      setMobileAPICalled: (mobileAPICalled: boolean) => auth.change({ mobileAPICalled }),
      setCurrentPatientId: (currentPatientId: string | null) => auth.change({ currentPatientId }),
      setCurrentPHRPatientId: (phrCurrentPatientID: string | null) => auth.change({ phrCurrentPatientID }),
    },
  };
}

type AuthContextValue = AuthState & ReturnType<typeof createAuth>['operations'];

export const AuthContext = createContext<AuthContextValue | null>(null);

export function AuthProvider({ children }: PropsWithChildren) {
  const { setSavePatientDetails, setSavePatientDetailsWithHistory, savePatientDetails, locationDetails } =
    useAppCommonData();
  // The setters of the first render are kept for the provider's whole life, so they have to stay
  // valid across renders.
  const [{ auth, idToken, operations }] = useState(() =>
    createAuth({ setSavePatientDetails, setSavePatientDetailsWithHistory }),
  );
  // auth.get must return the same object until something changes, or React would draw without end.
  const state = useSyncExternalStore(auth.subscribe, auth.get, auth.get);

  useEffect(() => {
    const refresh = () => void idToken.refreshIdToken().catch(() => {});
    // On iOS a refresh also runs at mounting; elsewhere it waits until the application becomes
    // active.
    if (target === 'ios') refresh();
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === 'active') refresh();
    });
    return () => subscription.remove();
  }, [idToken]);

  useEffect(() => {
    // The import starts only when firstScreenStands resolves. If a step fails, the key in the
    // store stays as it was.
    void firstScreenStands
      .then(apiKeyOfStoredNumber)
      .then((velorahubAPIKey) => auth.change({ velorahubAPIKey }))
      .catch(() => {});
  }, [auth]);

  usePatientSelection(auth, savePatientDetails, state.currentPatientId);

  return (
    <ClientProvider value={state.client}>
      <AuthContext value={{ ...state, ...operations }}>
        <SelectedPatientContext value={choosePatient(savePatientDetails, state.currentPatientId)}>
          <FamilyContext value={savePatientDetails}>
            <DeliveryPlaceContext value={locationDetails}>{children}</DeliveryPlaceContext>
          </FamilyContext>
        </SelectedPatientContext>
      </AuthContext>
    </ClientProvider>
  );
}

async function apiKeyOfStoredNumber() {
  const { generateJWTToken } = await (await import('./auth/later')).apiKeyToken();
  return generateJWTToken((await storage.get(StorageKeys.phoneNumber)) ?? '');
}

export function useAuthContext() {
  const value = use(AuthContext);
  if (!value) throw new Error('useAuth needs an AuthProvider above it');
  return value;
}

/** Sign-in and the profiles; the selected patient is reached through `useAllCurrentPatients`. */
export function useAuth() {
  // The client is left out as well and is reached through useClient; useAuthContext still gives
  // the whole value.
  const {
    client: _client,
    currentPatientId: _selected,
    phrCurrentPatientID: _selectedInRecords,
    setCurrentPatientId: _select,
    setCurrentPHRPatientId: _selectInRecords,
    ...auth
  } = useAuthContext();
  return auth;
}
