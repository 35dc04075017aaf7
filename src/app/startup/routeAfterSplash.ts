import { goTo } from '@/helpers/goTo';
import { ownProfile } from '@/helpers/ownProfile';
import type { Patient } from '@/providers/appCommonValues';
import type { ProfilesAnswer } from '@/providers/auth/authStore';
import { patientsOf, storedProfiles } from '@/providers/auth/profiles';
import { FirstRoutes } from '@/common/firstRoutes';
import { StorageKeys } from '@/common/storageKeys';
import { CommonBugFender } from '@/platform/logging';
import type { LinkTarget } from '@/helpers/ports';
import { hideLaunchScreen } from '@/platform/launchScreen';
import { storage } from '@/platform/storage';

/** What a start without a link leaves for the sign-in, which then opens home. */
const PLAIN_START = 'ConsultRoom';

/** Opens a link, or home. Whoever is not signed in comes to login first, and the link waits for them. */
export async function routeAfterSplash(link: LinkTarget = {}) {
  try {
    const [userLoggedIn, signUp, multiSignUp] = await storage.getMany([
      StorageKeys.userLoggedIn,
      StorageKeys.signUp,
      StorageKeys.multiSignUp,
    ]);
    const accountHolder = ownProfile(patientsOf(await storedProfiles()));

    if (userLoggedIn && accountHolder?.id) await openForSignedIn(link);
    else if (userLoggedIn) openLogin(link);
    else if (accountHolder && multiSignUp === 'true') goTo({ name: FirstRoutes.MultiSignup, isReset: true });
    else if (accountHolder && signUp === 'true') goTo({ name: FirstRoutes.TabBar, isReset: true });
    else {
      await park(link).catch((error: unknown) => CommonBugFender('SplashScreen_park', error));
      openLogin(link);
    }
  } catch (error) {
    void CommonBugFender('Error in Get Data function', error);
    goTo(undefined);
  } finally {
    hideLaunchScreen();
  }
}

async function openForSignedIn(link: LinkTarget) {
  const { routeName = PLAIN_START, params } = link;
  if (routeName === PLAIN_START && !params) return goTo(undefined);
  const { openForUser } = await (await import('./later')).links();
  await openForUser(link);
}

/** The sign-in hands on the cart that a link named. */
function openLogin({ params }: LinkTarget) {
  const cartData = params?.cartData as { id?: string } | undefined;
  goTo({
    name: FirstRoutes.Login,
    isReset: true,
    ...(cartData && { params: { cartData, isServerCart: Boolean(cartData.id) } }),
  });
}

/** Stores a link for after the sign-in, and deletes the parts of an earlier one that it lacks. */
async function park({ routeName = PLAIN_START, id, dealId, params }: LinkTarget) {
  const parked = {
    [StorageKeys.deepLinkRouteName]: routeName,
    [StorageKeys.deeplinkRouteId]: id,
    [StorageKeys.deepLinkRouteNameDealId]: dealId,
    [StorageKeys.paymentDeepLinkData]: routeName === 'PaymentMethods' && JSON.stringify(params),
  };
  await Promise.all(
    Object.entries(parked).map(([key, value]) => (value ? storage.set(key, value) : storage.remove(key))),
  );
}

export type ProfileReceivers = {
  setSavePatientDetails: (patients: Patient[]) => void;
  setAllPatients: (answer: ProfilesAnswer | null) => void;
  setMobileAPICalled: (flag: boolean) => void;
  setCurrentPHRPatientId: (id: string | null) => void;
};

/** Shows the profiles of the last start until they have been fetched again. */
export async function takeUpProfiles(receivers: ProfileReceivers) {
  const answer = await storedProfiles();
  const [selectPHRUserId, callByLumyx] = await storage.getMany([
    StorageKeys.selectPHRUserId,
    StorageKeys.callByLumyx,
  ]);
  receivers.setCurrentPHRPatientId(selectPHRUserId);
  receivers.setMobileAPICalled(callByLumyx !== 'false');
  receivers.setSavePatientDetails(patientsOf(answer));
  receivers.setAllPatients(answer);
  return patientsOf(answer);
}
