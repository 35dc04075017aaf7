/*
 * Sends the account menu's analytics to CleverTap, AppsFlyer and Firebase. A chosen entry goes out
 * as a CleverTap event with the patient's attributes, while the two other services get one shared
 * event that tells entries apart by `Type`. Referral and logout have functions of their own, and
 * logout reuses `entryChosen`.
 */
import { aboutPatient } from '@/helpers/analytics/aboutPatient';
import { getAge } from '@/helpers/dates';
import type { Patient } from '@/providers/appCommonValues';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import {
  AppsFlyerEventName,
  CleverTapEventName,
  FirebaseEventName,
  type CleverTapEvent,
} from '@/helpers/analytics/names';
import {
  attempt,
  postAppsFlyerEvent,
  postCleverTapEvent,
  postFirebaseEvent,
} from '@/helpers/analytics/senders';

type Who = { patient?: Patient; family: readonly Patient[] };

const SOURCE = { 'Nav src': 'my account' };

const profileAttributes = ({ patient, family }: Who) => ({
  ...aboutPatient(patient, family),
  ...SOURCE,
  'Page Name': uxCamScreenName.myAccountPage,
});

export const entryChosen = (event: CleverTapEvent, who: Who) =>
  attempt(() => postCleverTapEvent(event, profileAttributes(who)), 'MyAccount_PostMyAccountCleverTapEvent');

export function profileAccessed(Type: string) {
  postAppsFlyerEvent(AppsFlyerEventName.PROFILE_ACCESSED, { Type });
  postFirebaseEvent(FirebaseEventName.PROFILE_ACCESSED, { Type });
}

/**
 * Unlike `profileAttributes`, this passes the patient's age to `aboutPatient`, writes the key as
 * 'Page name' with a small n, and adds the membership value, so swapping in the shared attributes
 * would change what is sent.
 */
export const referralChosen = ({ patient, family }: Who, membershipAdded: unknown) =>
  attempt(() => {
    postCleverTapEvent(CleverTapEventName.REFER_EARN_CTA_CLICKED, {
      ...aboutPatient(patient, family, getAge(patient?.dateOfBirth)),
      ...SOURCE,
      'Page name': uxCamScreenName.myAccountPage,
      'Orvana Member': getCleverTapOrvanaMemberValues(membershipAdded),
    });
  }, 'MyAccount_PostReferAndEarnCleverTapEvents');

export function userLoggedOut(who: Who) {
  entryChosen(CleverTapEventName.MY_ACCOUNT_USER_LOGOUT, who);
  postAppsFlyerEvent(AppsFlyerEventName.USER_LOGGED_OUT, {});
  postFirebaseEvent(FirebaseEventName.USER_LOGGED_OUT, {});
}
