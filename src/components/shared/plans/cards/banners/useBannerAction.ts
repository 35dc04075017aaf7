/*
 * Decides where a tapped banner leads from the type, action and url in its cta_action. The
 * returned function goes through the cases in a fixed order and passes on to openSpecialities,
 * redirect or openPage, which pick a screen; redirect looks first in a table rebuilt on each
 * render from the current patient and partner plan. Upgrades and doctor calls are left to the
 * caller's callbacks. A banner that matches no case leads to the tab bar.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation, Open } from '@/common/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAllCurrentPatients } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { Vara_values as codes } from '@/config/strings/bankMembership';
import { banner_context } from '@/config/strings/codes';
import { DiagnosticHomepageViewedEvent } from '@/helpers/analytics/landingPages';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { DiagnosticHomePageSource } from '@/helpers/analytics/names/sources';
import {
  postConsultBannerClicked,
  postMemberBannerClicked,
  postPartnerBannerClicked,
  postUpgradeBannerClicked,
} from './events';
import { openChat } from './openChat';
import type { Banner } from './types';

type BannerActionOptions = {
  /** The page with the banners, as a `banner_context`. */
  from: string;
  orvanaEventSource: string;
  onUpgrade: () => void;
  /**
   * Called whether or not calls are left; checking that is up to the caller.
   */
  onCallDoctor: () => void;
};

/**
 * An address ending in /deal/12 gives "12". A query stays attached, and a closing slash gives an
 * empty string.
 */
const lastSegment = (address: string) => address.split('/').at(-1);

/** Carries out what a banner is for. */
export function useBannerAction({ from, orvanaEventSource, onUpgrade, onCallDoctor }: BannerActionOptions) {
  const navigation = useNavigation<Navigation>();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { varaUserSubscriptions: partnerPlan, varaStatus } = useAppCommonData();
  const open: Open = navigation.navigate;

  // An action without an entry gives undefined, on which redirect relies to try its other cases.
  const redirections: Record<string, (() => void) | undefined> = {
    [codes.PHARMACY_LANDING]: () => open(AppRoutes.MEDICINES),
    [codes.PHR]: () => open(AppRoutes.HEALTH_RECORDS),
    [codes.DOC_LISTING_WITH_PAYROLL_DOCS_SELECTED]: () => open(AppRoutes.ConsultHomeScreen),
    [codes.DIAGNOSTICS_LANDING]: () => {
      DiagnosticHomepageViewedEvent(patient, 'Direct');
      open(AppRoutes.TESTS, { homeScreenAttributes: { Source: DiagnosticHomePageSource.BANNER } });
    },
    // The details need both a partner plan and the active status; otherwise the configured web
    // address opens in CovidScan.
    [codes.MEMBERSHIP_DETAIL]: () =>
      partnerPlan && varaStatus === 'active'
        ? open(AppRoutes.MembershipDetails, {
            membershipType: String(partnerPlan.name ?? ''),
            isActive: Boolean(partnerPlan.isActive),
            orvanaEventSource,
          })
        : open(AppRoutes.CovidScan, { covidUrl: AppConfig.Configuration.VARA_HEALTHY_LIFE_URL }),
    [codes.DIETECIAN_LANDING]: () =>
      open(AppRoutes.DoctorSearchListing, { specialities: codes.DIETICS_SPECIALITY_NAME }),
    [codes.MEMBERSHIP_DETAIL_ORVANA]: () => {
      const event = CleverTapEventName.MEMBERSHIP_DETAILS_BANNER_CLICKED;
      postMemberBannerClicked(event, patient, codes.MEMBERSHIP_DETAIL_ORVANA);
      // A from of HOME gives "HOME banners", and an empty one gives "HomePage banners".
      open(AppRoutes.MembershipDetails, {
        membershipType: 'ORVANA PLAN',
        comingFrom: `${from || 'HomePage'} banners`,
        orvanaEventSource,
      });
    },
  };

  // The type doubles as the speciality's name: "Cardiology" opens its doctor list, while an empty
  // type opens the general consult screen.
  function openSpecialities(type: string) {
    // The word for "leads to a screen" is no speciality.
    if (type && type !== codes.REDIRECT) return open(AppRoutes.DoctorSearchListing, { specialities: [type] });
    postConsultBannerClicked(patient);
    open(AppRoutes.ConsultHomeScreen);
  }

  function redirect(meta: NonNullable<NonNullable<Banner['cta_action']>['meta']>) {
    const known = redirections[meta.action ?? ''];
    const { category_id, category_name: title } = meta;
    // The listing code may sit in either field. It leads to the listing only with both a category
    // id and a name; without them the tab bar opens.
    const isListing = [meta.action, meta.app_action].includes(codes.MEDICINE_LISTING);
    if (known) known();
    else if (isListing && category_id && title) open(AppRoutes.MedicineListing, { category_id, title });
    else open(AppRoutes.TabBar);
  }

  // Any type but the web one takes the last segment of the address as a test's itemId. For web
  // pages, "deal" anywhere in the url selects the deal page.
  function openPage(type: string, url: string) {
    if (type !== codes.WEB_VIEW) open(AppRoutes.TestDetails, { itemId: lastSegment(url) });
    else if (url.includes('deal'))
      open(AppRoutes.DealPageWebView, {
        url,
        'redirect src': 'Cosult Homepage',
        dealId: lastSegment(url),
      });
    else open(AppRoutes.CommonWebView, { url, orvanaEventSource });
  }

  return function followBanner(banner: Banner) {
    const { type: givenType, url, meta: givenMeta } = banner.cta_action ?? {};
    const type = givenType ?? '';
    const meta = givenMeta ?? {};
    const action = meta.action ?? '';

    // This only reports and stays outside the chain below, where redirect then opens the screen.
    if (from === banner_context.HOME && type === codes.REDIRECT && action === codes.MEMBERSHIP_DETAIL)
      postPartnerBannerClicked(patient, partnerPlan);

    // Upgrade and speciality go by action whatever the type, so they come before the type checks.
    // A REDIRECT with UPGRADE_ORVANA would otherwise reach redirect, find no entry and open the
    // tab bar.
    if (action === codes.UPGRADE_ORVANA) {
      if (type !== codes.ONE_TOUCH) postUpgradeBannerClicked(patient, family, banner);
      onUpgrade();
    } else if (action === codes.SPECIALITY_LISTING) openSpecialities(type);
    else if (type === codes.REDIRECT) redirect(meta);
    else if (type === codes.CALL_API) {
      // An unknown call action does nothing, unlike an unknown type, which opens the tab bar.
      if (action !== codes.CALL_EXOTEL_API) return;
      postMemberBannerClicked(CleverTapEventName.HOMEPAGE_DOC_ON_CALL_BANNER_CLICKED, patient, action);
      onCallDoctor();
    } else if (type === codes.WHATSAPP_OPEN_CHAT) {
      // For a chat, action holds the telephone number, so it can't be compared with the action
      // codes.
      openChat(action, meta.message);
    } else if (action === codes.ABSOLUTE_URL) openPage(type, url ?? '');
    else open(AppRoutes.TabBar);
  };
}
