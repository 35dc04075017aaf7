/*
 * Carries a sign-in from an accepted code to the next screen. The token goes to the auth provider
 * first; then a client is built, the profiles are fetched or registered, and one of them becomes
 * the current patient. From there a patient of type `Lumyx` goes to the further sign-up screen,
 * while others get the background work and their destination. Awaited steps can reject the whole
 * sign-in; those marked `void` run beside it.
 */
import { goTo } from '@/helpers/goTo';
import { setNewUserStatus } from '@/helpers/newUser';
import { ownProfile } from '@/helpers/ownProfile';
import type { AppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import type { useAuth } from '@/providers/Auth';
import { keepChosen } from '@/providers/auth/patientChoice';
import { patientsOf } from '@/providers/auth/profiles';
import type { ConsultData } from '@/providers/ConsultData';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { configureDatadogUser } from '@/graphql/client/monitoring';
import { CommonBugFender } from '@/platform/logging';
import { sessionRecording } from '@/platform/sessionRecording';
import { storage } from '@/platform/storage';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { referralProgramSelector } from '@/store/referralProgram/slice';
import { store } from '@/store/store';
import { openDestination, startForUser } from './afterSignIn';
import * as events from './events';
import { userTypeOf, type SignInSource } from './model';
import { loadPersonalisedOffers } from './personalisedOffers';
import { reportReferrer } from './referralInstall';
import type { SignInParams } from './useSignIn';

/** The providers that hold the signed-in user. */
type Receivers = {
  auth: ReturnType<typeof useAuth>;
  app: AppCommonData;
  consult: ConsultData;
  setCurrentPatientId: (id: string) => void;
};

/**
 * Signs in with the token of a correct code, and opens the next screen. Rejects when the user could not be signed in;
 * failures of anything else do not stop the sign-in.
 */
export async function signIn(
  { phoneNumber, cartData, isServerCart }: SignInParams,
  authToken: string,
  { auth, app, consult, setCurrentPatientId }: Receivers,
) {
  const { setOffersList, setOffersListLoading, setPhrNotificationData } = app;
  const { setConsultHomeScreenIdentifier } = consult;
  // Both slices are read once, before the first `await`, so later changes in the store do not
  // affect this sign-in.
  const { agentReferralCode } = referralProgramSelector(store.getState());
  const membership = pharmacyOrvanaAttributesSelector(store.getState());

  async function profilesOfNumber(): Promise<{ profiles: Patient[]; source: SignInSource }> {
    // Logged and thrown again: a failed lookup must not pass for a number without profiles, which
    // would start a registration.
    const known = await auth.getPatientApiCall().catch((error: unknown) => {
      void CommonBugFender('OTPVerification_getOTPPatientApiCall', error);
      throw error;
    });
    void configureDatadogUser(JSON.stringify(known));
    if (patientsOf(known).length) return { profiles: patientsOf(known), source: 'Login' };
    // The request is started first and runs while the new-user status is being stored; its answer
    // is awaited afterwards.
    const registration = auth.getPatientByLumyx(agentReferralCode);
    await setNewUserStatus();
    return { profiles: patientsOf(await registration), source: 'Registration' };
  }

  void storage.set('APP_OPENED', 'true');
  events.codeAccepted(phoneNumber);
  // Awaited before any client is built, because the calls below ask the auth provider for its
  // tokens.
  await auth.sendOtp(authToken).catch((error: unknown) => {
    void CommonBugFender('OTPVerification_sendOtp', error);
    throw error;
  });
  const isLeaner = Boolean(AppConfig.Configuration.IS_LEANER_VERSION);
  if (!isLeaner) {
    // Passed as a function so that a failure to get the token falls inside the loader's own `try`
    // and cannot stop the sign-in.
    const clientOfUser = async () => auth.buildGraphQLClient(await auth.returnAuthToken());
    void loadPersonalisedOffers(clientOfUser, { setOffersList, setOffersListLoading });
  }
  const client = auth.buildGraphQLClient(await auth.getFirebaseToken());
  const { profiles, source } = await profilesOfNumber();

  const profile = ownProfile(profiles);
  // Everything below needs an id, so an empty list of profiles ends here with a rejection.
  if (!profile?.id) throw new Error('The number has no profile');
  await keepChosen(profile);
  setCurrentPatientId(profile.id);
  // Not awaited, so the referral report cannot delay the next screen.
  if (source === 'Registration') void reportReferrer(profile);

  await storage.set('previousRouteKeyForHomeEventTrigger', source);
  events.profileChosen(profile);
  const userType = userTypeOf(profile);
  void sessionRecording.setUserProperty('User Type', userType);
  // This branch returns before `userLoggedIn` is stored and before `startForUser`, so neither the
  // login events nor the background fetches happen for this patient here.
  if (userType === 'Lumyx') {
    await setNewUserStatus();
    await storage.set('multiSignUp', 'true');
    goTo({ name: AppRoutes.MultiSignup, isReset: true });
    return;
  }

  // Stored before navigation, so the flag is in place when the next screen opens.
  await storage.set('userLoggedIn', 'true');
  startForUser(
    client,
    phoneNumber,
    { profile, profiles, source, agentReferralCode, membershipAdded: membership['Orvana Membership Added'] },
    isLeaner,
    { setPhrNotificationData, setConsultHomeScreenIdentifier },
  );
  // `source` serves as the previous route, the same value as stored under
  // `previousRouteKeyForHomeEventTrigger`. The cart values are only passed through to home.
  await openDestination({ previousRoute: source, cartData, isServerCart });
}
