import { createListeners } from '@/common/listeners';
import { endSession } from '@/common/session';
import type { VeloraClient } from '@/graphql/client/client';
import type { Patient } from '../appCommonValues';
import { createClient } from './lazyClient';

type PatientList = { patients?: (Patient | null)[] | null } | null;

/** A profile query's answer as received. Which of the two lists it holds depends on the query. */
export type ProfilesAnswer = {
  data?: { getPatientByMobileNumber?: PatientList; getCurrentPatients?: PatientList } | null;
};

export type AuthState = {
  /** The signed-in user's id token, or empty. */
  authToken: string;
  /** Bound to `authToken`, and built anew only when that changes. */
  client: VeloraClient;
  currentPatientId: string | null;
  /** The patient selected in the health records. */
  phrCurrentPatientID: string | null;
  allPatients: ProfilesAnswer | null;
  isSendingOtp: boolean;
  sendOtpError: boolean;
  isSigningIn: boolean;
  signInError: boolean;
  mobileAPICalled: boolean;
  velorahubAPIKey: string | undefined;
};

/** The state of the one signed-in user, readable by running operations as soon as it changes. */
export type AuthStore = {
  get: () => AuthState;
  change: (part: Partial<Omit<AuthState, 'client'>>) => void;
  subscribe: (listener: () => void) => () => void;
  /** Forgets the user. */
  reset: () => void;
};

export function createAuthStore(onUnauthenticated: () => Promise<string>): AuthStore {
  const signedOut = (): AuthState => ({
    authToken: '',
    client: createClient('', onUnauthenticated),
    currentPatientId: null,
    phrCurrentPatientID: null,
    allPatients: null,
    isSendingOtp: false,
    sendOtpError: false,
    isSigningIn: false,
    signInError: false,
    mobileAPICalled: false,
    velorahubAPIKey: undefined,
  });

  let state = signedOut();
  const listeners = createListeners();
  const show = (next: AuthState) => {
    state = next;
    listeners.tell();
  };

  return {
    get: () => state,
    change: (part) => {
      const isNewToken = part.authToken !== undefined && part.authToken !== state.authToken;
      const client = isNewToken ? createClient(part.authToken ?? '', onUnauthenticated) : state.client;
      show({ ...state, ...part, client });
    },
    subscribe: listeners.add,
    reset: () => {
      endSession();
      show(signedOut());
    },
  };
}
