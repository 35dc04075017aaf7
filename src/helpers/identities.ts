import { onSignOut } from '@/common/session';
import type { Maybe } from '@/common/maybe';
import { cleverTap, firebaseAnalytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { crashReporting } from '@/platform/crashReporting';
import { storage } from '@/platform/storage';
import type { Profile } from './analytics/people';
import { CommonBugFender } from '@/platform/logging';

type UserProfile = Profile & {
  emailAddress?: Maybe<string>;
  photoUrl?: Maybe<string>;
  createdDate?: Maybe<string | number | Date>;
  'Msg-whatsapp'?: Maybe<boolean>;
};

const genders: Record<string, string | undefined> = { MALE: 'M', FEMALE: 'F' };

/** Makes the user known to the engagement service; without a profile it begins an anonymous one. */
export async function onCleverTapUserLogin(profile: UserProfile = {}) {
  const { firstName, lastName, mobileNumber, dateOfBirth, emailAddress, photoUrl, createdDate } = profile;
  try {
    await cleverTap.login({
      Name: `${firstName ?? ''} ${lastName ?? ''}`,
      UHID: profile.uhid ?? '',
      Identity: mobileNumber?.slice(3) ?? '',
      Phone: mobileNumber ?? '',
      MobileNumber: mobileNumber ?? '',
      Firstname: firstName ?? '',
      ...(lastName && { Lastname: lastName }),
      Relation: profile.relation ?? '',
      Gender: genders[profile.gender ?? ''] ?? '',
      ...(dateOfBirth && { DOB: new Date(dateOfBirth) }),
      ...(emailAddress && { Email: emailAddress }),
      ...(photoUrl && { Photo: photoUrl }),
      ...(createdDate && { CreatedDate: createdDate }),
      ...(profile['Msg-whatsapp'] && { 'Msg-whatsapp': true }),
    });
    await cleverTap.switchOn('deviceNetworkInfo');
    await cleverTap.switchOn('personalisation');
    await storage.set('createCleverTapProifle', 'true');
  } catch (error) {
    void CommonBugFender('setCleverTapUserLogin', error);
  }
}

/** Makes the user known to the engagement service, if it has no profile of them. */
export async function checkCleverTapLoginStatus(profile: UserProfile) {
  if ((await cleverTap.profileProperty('Phone')) === null) await onCleverTapUserLogin(profile);
}

export function enableTrackLocationInClevertapProfile(location?: { lat: number; long: number } | null) {
  if (!location) return;
  cleverTap
    .setLocation(location.lat, location.long)
    .catch((error: unknown) => CommonBugFender('enable_track_location_in_clevertap_profile', error));
}

export const SetAppsFlyerCustID = (id: string) => void attribution.setCustomerId(id).catch(() => {});

/** Has the attribution service know the user by the engagement service's identifier. */
export const setCleverTapAppsFlyerCustID = () =>
  void cleverTap.userId().then(
    (id) => SetAppsFlyerCustID(String(id)),
    () => {},
  );

/** With the push token the attribution service notices when the application is gone. */
export const UnInstallAppsFlyer = (pushToken: string) => void attribution.setUninstallToken(pushToken);

export const setFirebaseUserId = (id: string) => void firebaseAnalytics.setUserId(id).catch(() => {});

export async function setCrashlyticsAttributes(profile: Partial<Profile>) {
  await Promise.allSettled([
    crashReporting.setUserId(profile.mobileNumber ?? ''),
    crashReporting.setKey('firstName', profile.firstName ?? ''),
    crashReporting.setKey('lastName', profile.lastName ?? ''),
  ]);
}
// Later reports must not carry the name of a user who has signed out.
onSignOut(() => setCrashlyticsAttributes({}));

export const setRefereeFlagForNewRegisterUser = (isReferee: boolean) => void cleverTap.login({ isReferee });

export const updateUserProfileWithReferrInformation = (count: number) =>
  void cleverTap.login({ TotalReferredUsers: count });
