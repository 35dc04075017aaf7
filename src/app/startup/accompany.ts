/*
 * Starts the work that accompanies the start: services that need no user, then the data home shows
 * for whoever is signed in. Results reach the screens through setters of the two providers, or
 * through helpers that are handed a provider. Most calls are launched without waiting, so the
 * order of their results is open. The count of new records can also be run by itself, so it reads
 * the user's data afresh.
 */
import type { AppCommonData } from '@/providers/AppCommonData';
import type { ConsultData } from '@/providers/ConsultData';
import { patientsOf, storedProfiles } from '@/providers/auth/profiles';
import { ownData } from '@/app/links/ownData';
import { StorageKeys } from '@/common/storageKeys';
import { fetchAskVeloraIconData, preFetchCall } from '@/api/startup';
import { keepConsultPackages } from '@/helpers/consultations/heldPackages';
import { fetchConsultSegmentForScreens } from '@/helpers/consultations/consultSegment';
import { ownProfile } from '@/helpers/ownProfile';
import { fetchPlanBenefitSubscriptions } from '@/components/shared/plans/loads/loadPlans';
import { fetchSubscriptionsByStatus, loadOrvanaSavings } from '@/components/shared/plans/loads/loadStatus';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import type { VeloraClient } from '@/graphql/client/client';
import { configureDatadog, configureDatadogUser } from '@/graphql/client/monitoring';
import { setCleverTapAppsFlyerCustID, setCrashlyticsAttributes } from '@/helpers/identities';
import { CommonBugFender } from '@/platform/logging';
import { refreshPushToken, savePushToken } from '@/helpers/pushToken';
import { fetchPhrNotificationCount } from '@/helpers/records/phrNotificationCount';
import { cleverTap, firebaseAnalytics } from '@/platform/analytics';
import { storage } from '@/platform/storage';
import { fetchPersonalizedOffers } from './personalizedOffers';

type Receivers = { app: AppCommonData; consult: ConsultData };

/** Starts the services that run beside the screens. The start does not wait for them. */
export function startServices({ setAskVeloraLogoData }: AppCommonData, client: VeloraClient) {
  // In production nobody reads the console; crash reports carry the errors.
  if (AppConfig.APP_ENV === AppEnv.PROD) console.error = () => {};
  // The token is registered beside the other services, so a slow answer holds up none of them.
  void registerPushToken(client);
  void cleverTap
    .userId()
    .then((id) => firebaseAnalytics.setUserProperty('ct_objectId', String(id)))
    .catch(() => {});
  setCleverTapAppsFlyerCustID();
  // The user is set after the configuration has resolved, not alongside it.
  void configureDatadog().then(() => configureDatadogUser());
  fetchAskVeloraIconData().then(
    ({ data }) => setAskVeloraLogoData(data),
    (error: unknown) => CommonBugFender('ERR_ASKVELORA_LOGO', error),
  );
}

async function registerPushToken(client: VeloraClient) {
  // The token is refreshed even when nobody is signed in; the check below decides whether it is
  // saved for a patient.
  const token = await refreshPushToken('SplashScreen_getDeviceToken');
  const patientId = await storage.get(StorageKeys.selectUserId);
  if (token && patientId) await savePushToken(client, token, patientId, 'Login_saveTokenDevice');
}

/** Fetches what home shows of the signed-in user. A part that fails does not stop the others. */
export async function prefetchForUser({ app, consult }: Receivers, client: VeloraClient, token: string) {
  const isLeaner = Boolean(AppConfig.Configuration.IS_LEANER_VERSION);
  // Everything below depends on this answer, so it is awaited before any request goes out.
  const { phoneNumber, currentPatient } = await ownData();
  // Without a phone number there is no user to fetch for, and no request is made.
  if (!phoneNumber) return;
  // The stored number has no country code: 9800000401 becomes +919800000401 here, while
  // preFetchCall gets it without the prefix.
  const mobileNumber = `+91${phoneNumber}`;

  preFetchCall(token, phoneNumber).catch((error: unknown) => CommonBugFender('PREFETCH_ERR', error));
  void fetchSubscriptionsByStatus(client, mobileNumber, app);
  // The leaner version loads the plans as well; it merely skips handing them to
  // keepConsultPackages.
  void fetchPlanBenefitSubscriptions(client, mobileNumber, { app, consult }).then((plans) =>
    isLeaner ? undefined : keepConsultPackages(plans),
  );
  if (!isLeaner) void fetchPersonalizedOffers(client, currentPatient, app).catch(() => {});
  // The segment needs a patient, whereas the plan and subscription calls around it need just the
  // number.
  if (currentPatient) void fetchConsultSegmentForScreens(client, consult.setConsultHomeScreenIdentifier);
  void countNewRecords(app, client);
  void loadOrvanaSavings(client, mobileNumber);
  // This wait comes last, so reading the stored profiles delays none of the requests above.
  const accountHolder = ownProfile(patientsOf(await storedProfiles()));
  if (accountHolder) void setCrashlyticsAttributes(accountHolder);
}

/** Counts the health records that are new, which the tab bar shows: at the start, and again with each later link. */
export async function countNewRecords({ setPhrNotificationData }: AppCommonData, client: VeloraClient) {
  const { currentPatient } = await ownData();
  // The leaner version, or a patient without a first name, ends here: no request is made and the
  // number shown stays as it was.
  if (AppConfig.Configuration.IS_LEANER_VERSION || !currentPatient?.firstName) return;
  const issue = 'SplashScreencallPhrNotificationApi';
  await fetchPhrNotificationCount(client, currentPatient.id, setPhrNotificationData, issue);
}
