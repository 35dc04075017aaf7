/*
 * Runs the work that follows a successful sign-in, in two independent halves. The first starts
 * analytics, the push token and background fetches without awaiting them, and hands setters on so
 * that late answers still reach the providers. The second reads the links parked in storage, lets
 * `destinationOf` choose among them and navigates. Storage is the only state shown to be used by
 * both.
 */
import { AppRoutes } from '@/common/routes';
import type { VeloraClient } from '@/graphql/client/client';
import { goTo } from '@/helpers/goTo';
import { onCleverTapUserLogin, setCrashlyticsAttributes, setFirebaseUserId } from '@/helpers/identities';
import { CommonBugFender } from '@/platform/logging';
import { deferredDeepLinkRedirectionData, takePaymentLink } from '@/helpers/parkedLinks';
import { ports } from '@/helpers/ports';
import { registerPushToken } from '@/helpers/pushToken';
import { storage } from '@/platform/storage';
import { fetchConsultSegmentForScreens } from '@/helpers/consultations/consultSegment';
import { cacheConsultPackages } from '@/helpers/consultations/heldPackages';
import { fetchPhrNotificationCount } from '@/helpers/records/phrNotificationCount';
import type { AppCommonData } from '@/providers/AppCommonData';
import type { ConsultData } from '@/providers/ConsultData';
import * as events from './events';
import { destinationOf, type ParkedLink } from './model';

const DEFERRED = 'deferred_deep_link_value';
/**
 * The order matters: `openDestination` unpacks the stored values by position, as route name, id
 * and deal id.
 */
const PARKED = ['deepLinkRouteName', 'deeplinkRouteId', 'deepLinkRouteNameDealId'] as const;

type Receivers = Pick<AppCommonData, 'setPhrNotificationData'> &
  Pick<ConsultData, 'setConsultHomeScreenIdentifier'>;

/** Starts what a signed-in user needs beside the screens; home opens without waiting for it. */
export function startForUser(
  client: VeloraClient,
  phoneNumber: string,
  user: events.SignedIn,
  isLeaner: boolean,
  { setPhrNotificationData, setConsultHomeScreenIdentifier }: Receivers,
) {
  const { profile, source } = user;
  void onCleverTapUserLogin(profile);
  void registerPushToken(client, profile.id);
  setFirebaseUserId(profile.id);
  void setCrashlyticsAttributes(profile);
  events.userLoggedIn(user);
  if (!isLeaner) void cacheConsultPackages(client, phoneNumber);
  void fetchConsultSegmentForScreens(client, setConsultHomeScreenIdentifier);
  // Skipped for a profile without a first name, as well as in the leaner variant.
  if (!isLeaner && profile.firstName)
    void fetchPhrNotificationCount(client, profile.id, setPhrNotificationData);
  void reportSignIn(user, source === 'Registration');
}

async function reportSignIn(user: events.SignedIn, isNew: boolean) {
  try {
    // The `await` keeps a rejection inside this `try`; a bare `return` of the promise would bypass
    // the `catch`.
    if (!isNew) return await events.loginDone(user);
    await events.registrationDone(user);
    // Reached only once the registration events have gone out; when they fail, both keys stay
    // stored.
    await storage.removeMany(['deeplink', 'deeplinkReferalCode']);
  } catch (error) {
    void CommonBugFender('OTPScreen_LoginRegisterDoneEvent', error);
  }
}

/** Opens what the user came for: a link that waited for the sign-in, or home. */
export async function openDestination(homeParams?: Record<string, unknown>) {
  const home = () => goTo({ name: AppRoutes.TabBar, params: homeParams });
  // The link router is loaded with the first link; without it only home can be opened.
  const open = async (link: ParkedLink) =>
    ports.linkRouter
      ? ports.linkRouter.pushTheView({ ...link, params: await takePaymentLink(link.routeName) })
      : home();
  try {
    const [deferred, routeName, id, dealId] = await storage.getMany([DEFERRED, ...PARKED]);
    const destination = destinationOf({ deferred, routeName, id, dealId });
    if (destination.kind === 'deferredLink') {
      await deferredDeepLinkRedirectionData({ onNoLink: () => void open(destination.link) });
      return;
    }
    // A deferred text that leads home or to the consultations is used up here. The `deferredLink`
    // case has returned above with its record still stored.
    if (deferred) await storage.remove(DEFERRED);
    if (destination.kind === 'consultations') goTo([{ name: AppRoutes.TabBar }, { name: AppRoutes.Consult }]);
    else if (destination.kind === 'home') home();
    else {
      // Cleared before opening, so that the same link is not followed again at the next sign-in.
      await storage.removeMany(PARKED);
      await open(destination.link);
    }
  } catch (error) {
    void CommonBugFender('deferredDeepLink Error', error);
    home();
  }
}
