import { aboutPatient } from '@/helpers/analytics/aboutPatient';
import type { Patient } from '@/providers/appCommonValues';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { getCleverTapOrvanaMemberValues } from '@/helpers/analytics/membership';
import {
  AppsFlyerEventName,
  CleverTapEventName,
  FirebaseEventName,
  type CleverTapEvent,
} from '@/helpers/analytics/names';
import { postAppsFlyerEvent, postCleverTapEvent, postFirebaseEvent } from '@/helpers/analytics/senders';

export type Who = { patient?: Patient; family: readonly Patient[] };

const common = ({ patient, family }: Who) => ({
  ...aboutPatient(patient, family),
  'Nav src': 'my account',
});

const profileAttributes = (who: Who) => ({
  ...common(who),
  'Page Name': uxCamScreenName.myAccountPage,
});

export const entryChosen = (event: CleverTapEvent, who: Who) =>
  postCleverTapEvent(event, profileAttributes(who));

export function profileAccessed(Type: string) {
  postAppsFlyerEvent(AppsFlyerEventName.PROFILE_ACCESSED, { Type });
  postFirebaseEvent(FirebaseEventName.PROFILE_ACCESSED, { Type });
}

export const referralChosen = (who: Who, membershipAdded: unknown) =>
  postCleverTapEvent(CleverTapEventName.REFER_EARN_CTA_CLICKED, {
    ...common(who),
    'Page name': uxCamScreenName.myAccountPage,
    'Orvana Member': getCleverTapOrvanaMemberValues(membershipAdded),
  });

export function userLoggedOut(who: Who) {
  postCleverTapEvent(CleverTapEventName.MY_ACCOUNT_USER_LOGOUT, profileAttributes(who));
  postAppsFlyerEvent(AppsFlyerEventName.USER_LOGGED_OUT, {});
  postFirebaseEvent(FirebaseEventName.USER_LOGGED_OUT, {});
}
