/*
 * Turns a tapped banner into a navigation. The address is settled first, from the banner or the
 * fallback, and one of the app's own scheme goes to the link router whatever the type of the
 * banner. Otherwise a `REDIRECT` looks up its action in a table and a `WEB_VIEW` opens the
 * address; both can end in the same web view step, which decides whether the address may open and
 * what it learns of the user.
 */
import type { Open, Destination } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { DiagnosticHomePageSource } from '@/helpers/analytics/names/sources';
import { goTo } from '@/helpers/goTo';
import { withQuery } from '@/helpers/links';
import { CommonBugFender } from '@/platform/logging';
import { isOwnHost, mayOpenAddress } from '@/helpers/ownHosts';
import { ports } from '@/helpers/ports';

type Text = string | null | undefined;

export type BannerAction = { url?: Text; param?: Text; type?: Text; cta_action?: Text };

type User = {
  /** The id token. */
  token?: Text;
  mobileNumber?: Text;
  /** "yes" for a member, as the device keeps it. */
  isOrvanaMember?: Text;
  isOrvanaMembershipExpired?: Text;
};

const open: Open = (name, ...[params]) => goTo({ name, params } as Destination);

/** Only pages of the programme learn who the user is, and only on our own sites. */
function openWebView(address: string, { token, mobileNumber }: User) {
  // A refused address is logged and nothing opens, so the tap has no visible effect.
  if (!mayOpenAddress(address)) {
    void CommonBugFender('navigateBannerCTAActions_address', new Error(`A banner leads to ${address}`));
    return;
  }
  // The name of the programme may stand anywhere in an address, even in that of a foreign site, so
  // the host has to match as well before the token and the number are added.
  const isProgramme = address.includes('velora-welvio') && isOwnHost(address);
  const url = withQuery(address, {
    utm_source: 'mobile_app',
    ...(isProgramme && { utm_token: token ?? '', utm_mobile_number: mobileNumber ?? '' }),
  });
  open(AppRoutes.CommonWebView, { url, isGoBack: true });
}

function openPackage(param: Text) {
  // `packageId=7&packageType=OneTap` gives plan `7` and `isOneTap` true, as the type is compared
  // in lower case. Without a plan there is nothing to show, and no screen opens.
  const pieces = (param ?? '').split('&');
  const valueOf = (name: string) => pieces.find((piece) => piece.includes(name))?.split('=')[1];
  const planId = valueOf('packageId');
  const isOneTap = valueOf('packageType')?.toLowerCase() === 'onetap';
  if (planId) open(AppRoutes.ConsultPackageDetail, { planId, isOneTap });
}

/**
 * Keyed by `cta_action`. The `undefined` in the value type makes callers allow for an action that
 * has no entry.
 */
const redirections: Record<string, ((address: string, user: User, param: Text) => void) | undefined> = {
  SPECIALITY_LISTING: () => open(AppRoutes.ConsultHomeScreen),
  PHARMACY_LANDING: () => open(AppRoutes.MEDICINES),
  // An address that came with the banner wins; the configured page is used only when it is empty.
  WELVIO: (address, user) => openWebView(address || AppConfig.Configuration.WELVIO_BOOKING_URL, user),
  PHR: () => open(AppRoutes.HealthRecords),
  DIAGNOSTICS_LANDING: () =>
    open(AppRoutes.TESTS, { homeScreenAttributes: { Source: DiagnosticHomePageSource.BANNER } }),
  CONSULT_PACKAGE: (_address, _user, param) => openPackage(param),
  MEMBERSHIP_DETAIL_ORVANA: () =>
    open(AppRoutes.MembershipDetails, {
      membershipType: 'ORVANA PLAN',
      comingFrom: 'Orvana Benifits(Home Screen)',
    }),
  ABSOLUTE_URL: openWebView,
};

async function followLink(address: string, user: User) {
  // Home can be tapped before the router is there.
  if (!ports.linkRouter) await ports.fetchLinkRouter?.();
  // The router may still be absent after the fetch, or may not recognise the address; in both
  // cases the link is dropped quietly.
  const link = ports.linkRouter?.handleOpenURL(address);
  if (!link) return;
  ports.linkRouter?.pushTheView({
    routeName: link.routeName,
    id: link.id || undefined,
    isCall: link.isCall,
    isOrvanaMember: user.isOrvanaMember === 'yes',
    isOrvanaMembershipExpired: user.isOrvanaMembershipExpired === 'yes',
    mediaSource: link.mediaSource,
  });
}

/** Opens what a banner leads to. Nothing happens for an action that this version does not know. */
export function navigateBannerCTAActions(action: BannerAction, user: User, fallbackAddress?: Text) {
  const { url, param, type, cta_action } = action;
  // `||` rather than `??`, so that an empty `url` also gives way: `url: ''` with `param: 'x'`
  // yields `x`.
  const address = url || param || fallbackAddress || '';
  // Has to come before the checks of the type, or a web view banner would try to open the app's
  // own scheme as a page. The call is not awaited, so its failures are caught and logged here.
  if (address.includes('vudovuderovozi://'))
    followLink(address, user).catch((error: unknown) =>
      CommonBugFender('navigateBannerCTAActions_link', error),
    );
  else if (type === 'REDIRECT') redirections[cta_action ?? '']?.(address, user, param);
  else if (type === 'WEB_VIEW') openWebView(address, user);
}
