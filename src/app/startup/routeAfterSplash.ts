import { patientsOf, storedProfiles } from '@/app/providers/auth/profiles';
import type { ProfilesAnswer } from '@/app/providers/auth/authStore';
import type { Patient } from '@/app/providers/appCommonValues';
import { PubSubTypes, type NavigationRequest } from '@/app/pubSubTypes';
import { AppRoutes } from '@/app/routes';
import { StorageKeys } from '@/app/storageKeys';
import { CommonBugFender } from '@/helpers/logging';
import { publish } from '@/platform/bus';
import { hideLaunchScreen } from '@/platform/launchScreen';
import { storage } from '@/platform/storage';

/** What a start without a link leaves for the sign-in, which then opens home. */
const PLAIN_START = 'ConsultRoom';

export type Route = {
  setSavePatientDetails: (patients: Patient[]) => void;
  setAllPatients: (answer: ProfilesAnswer | null) => void;
  setMobileAPICalled: (flag: boolean) => void;
  setCurrentPHRPatientId: (id: string | null) => void;
};

const open = (request: NavigationRequest) => publish(PubSubTypes.Navigation, request);
const openLogin = () => open({ name: AppRoutes.Login, isReset: true });

/** Decides by what the device holds where the user starts. */
export async function routeAfterSplash(route: Route) {
  try {
    const accountHolder = await takeUpProfiles(route);
    const [userLoggedIn, signUp, multiSignUp] = await storage.getMany([
      StorageKeys.userLoggedIn,
      StorageKeys.signUp,
      StorageKeys.multiSignUp,
    ]);

    if (userLoggedIn) {
      if (accountHolder?.id) open(undefined);
      else openLogin();
    } else if (accountHolder && multiSignUp === 'true' && (await canSignUp()))
      open({ name: AppRoutes.MultiSignup, isReset: true });
    else if (accountHolder && signUp === 'true') open({ name: AppRoutes.TabBar, isReset: true });
    else {
      await storage.set(StorageKeys.deepLinkRouteName, PLAIN_START);
      openLogin();
    }
  } catch (error) {
    void CommonBugFender('Error in Get Data function', error);
    open(undefined);
  } finally {
    hideLaunchScreen();
  }
}

const canSignUp = async () => (await import('@/app/registry')).hasScreen(AppRoutes.MultiSignup);

async function takeUpProfiles(route: Route) {
  const answer = await storedProfiles();
  const patients = patientsOf(answer);
  const [selectPHRUserId, callByLumyx] = await storage.getMany([
    StorageKeys.selectPHRUserId,
    StorageKeys.callByLumyx,
  ]);
  route.setCurrentPHRPatientId(selectPHRUserId);
  route.setMobileAPICalled(callByLumyx !== 'false');
  route.setSavePatientDetails(patients);
  route.setAllPatients(answer);
  return patients.find((patient) => patient.relation === 'ME') ?? patients.at(0);
}
