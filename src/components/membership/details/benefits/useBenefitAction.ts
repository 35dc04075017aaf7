/*
 * Turns a tap on a benefit into what it stands for: a screen, a web page, a mail, a chat or a
 * popup. The returned followBenefit reports the tap, then branches on the benefit's type;
 * redirects go on to a table of action codes with fallbacks behind it. Popups are not drawn here
 * but handed to the page through onPopup.
 */
import { useNavigation } from '@react-navigation/native';
import { Linking } from 'react-native';
import { useSelector } from 'react-redux';
import type { Open, StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { StorageKeys } from '@/common/storageKeys';
import { EXHAUSTED } from '@/components/shared/plans/cards/banners/doctorCall';
import { openChat } from '@/components/shared/plans/cards/banners/openChat';
import { hasEnded, type PartnerSubscription } from '@/helpers/membership/heldPlans';
import { AppConfig } from '@/config/AppConfig';
import { Vara_values as codes } from '@/config/strings/bankMembership';
import { common } from '@/config/strings/common';
import { Orvana } from '@/config/strings/membership';
import { withQuery } from '@/helpers/links';
import { isOwnHost } from '@/helpers/ownHosts';
import { CommonBugFender, setBugFenderLog } from '@/platform/logging';
import { storage } from '@/platform/storage';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useAllCurrentPatients } from '@/providers/patients';
import { holdsMembership } from '@/store/orvanaMembership/slice';
import { useNotice } from '../../loads/useNotice';
import { orvanaBenefitClicked, partnerBenefitClicked } from './events';
import type { BenefitUse } from './model';

/** What a benefit opens over the page. */
export type BenefitPopup = { kind: 'call'; benefitId: string } | { kind: 'consent' } | { kind: 'coupon' };

type Page = {
  isOrvana: boolean;
  /** The plan of an employer, when the page shows one. */
  corporatePlan?: PartnerSubscription;
  onPopup: (popup: BenefitPopup) => void;
};

/** Carries out what a benefit is for. */
export function useBenefitAction({ isOrvana, corporatePlan, onPopup }: Page) {
  const navigation = useNavigation<StackNavigation>();
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { orvanaSubscription, varaUserSubscriptions: partnerPlan } = useAppCommonData();
  const isMember = useSelector(holdsMembership);
  const { returnAuthToken } = useAuth();
  const notify = useNotice();
  const held = orvanaSubscription;
  const open: Open = navigation.navigate;
  // Undefined for other plans. Spreading undefined into an object adds nothing, so the diagnostics
  // entry below can use it without a check.
  const fromHere = isOrvana ? { comingFrom: AppRoutes.MembershipDetails } : undefined;

  // A failed token request does not stop the page from opening; utm_token is then an empty string.
  // The token and mobile number are added to the address only if isOwnHost accepts it, and any
  // other address opens unchanged.
  async function openHealthCheck() {
    const { VELORA_WELVIO_URL: page } = AppConfig.Configuration;
    const utm_token = (await returnAuthToken().catch(() => undefined)) ?? '';
    const user = { utm_token, utm_mobile_number: patient?.mobileNumber ?? '' };
    try {
      open(AppRoutes.CovidScan, { covidUrl: isOwnHost(page) ? withQuery(page, user) : page });
    } catch {
      // Reached when building the address or navigating throws; the failure is logged and the user
      // stays on this page.
      setBugFenderLog('CONSULT_ROOM_FAILED_OPEN_URL', page);
    }
  }

  /** Who has vaccinations from an employer agrees to the terms first. */
  async function openVaccinations() {
    // Anything but a stored 'yes', including no entry at all, leads to the terms first.
    const hasAgreed = (await storage.get(StorageKeys.hasAgreedVaccineTnC)) === 'yes';
    const page = hasAgreed ? AppRoutes.BookedVaccineScreen : AppRoutes.VaccineTermsAndConditions;
    open(page, { subscriptionId: corporatePlan?._id });
  }

  function openOrvana() {
    // For somebody without a membership the tap ends here without a message.
    if (!isMember) return;
    // This page may be the same screen with another plan.
    navigation.push(AppRoutes.MembershipDetails, {
      membershipType: Orvana.planName,
      isActive: held?.groupDetails.isActive,
      isExpired: Boolean(held && hasEnded(held)),
      comingFrom: AppRoutes.MembershipDetails,
    });
  }

  // Expects an action that contains "mailto:" in some letter case, which redirect has tested. Text
  // before the scheme is dropped: in "Mail to MAILTO:abc" it starts at 8, the slice at 8 + 7 = 15,
  // and the link becomes "mailto:abc".
  async function writeMail(action: string) {
    const link = `mailto:${action.slice(action.toLowerCase().indexOf('mailto:') + 'mailto:'.length)}`;
    try {
      if (await Linking.canOpenURL(link)) await Linking.openURL(link);
    } catch (error) {
      void CommonBugFender('ClickMailErr', error);
    }
  }

  // Keyed by the action codes of the back end. Entries may be undefined in the type because an
  // action can be any string, so redirect has to check what it finds.
  const redirections: Record<string, ((use: BenefitUse) => unknown) | undefined> = {
    [common.CorporateVaccineBenefit]: openVaccinations,
    [codes.MEMBERSHIP_DETAIL_ORVANA]: openOrvana,
    [codes.SPECIALITY_LISTING]: () => open(AppRoutes.ConsultHomeScreen),
    [codes.PHARMACY_LANDING]: () => open(AppRoutes.MEDICINES, fromHere),
    [codes.PHR]: () => open(AppRoutes.HEALTH_RECORDS),
    [codes.DOC_LISTING_WITH_PAYROLL_DOCS_SELECTED]: () => open(AppRoutes.ConsultHomeScreen),
    [codes.DIAGNOSTICS_LANDING]: () =>
      open(AppRoutes.TESTS, { homeScreenAttributes: { Source: 'Membership Page', ...fromHere } }),
    [codes.DIETECIAN_LANDING]: () =>
      open(AppRoutes.DoctorSearchListing, { specialities: codes.DIETICS_SPECIALITY_NAME }),
    [codes.WELVIO]: openHealthCheck,
  };

  // The order decides which target wins: a known code comes before a mail link, and both come
  // before redirectUrl. The coupon popup therefore opens only for a benefit without a redirectUrl,
  // and an action that matches nothing ends at the tab bar.
  function redirect(use: BenefitUse) {
    const { action = '', redirectUrl: url } = use;
    const known = redirections[action];
    if (known) void known(use);
    else if (/mailto:/i.test(action)) void writeMail(action);
    else if (url) open(AppRoutes.CommonWebView, { url, isGoBack: true });
    else if (action === codes.APPLY_ORVANA_COUPON) onPopup({ kind: 'coupon' });
    else open(AppRoutes.TabBar);
  }

  // A missing count is taken as 0 and gives the notice instead of the call. The same happens to an
  // employer's benefit that is not found in the plan, as pageItemUse sets its count to 0.
  function callDoctor({ availableCount = 0, id = '' }: BenefitUse) {
    if (availableCount > 0) onPopup({ kind: 'call', benefitId: id });
    else notify(EXHAUSTED);
  }

  // Events go out before the action, so a tap is reported even if it then opens nothing. A
  // CALL_API or ADVANCED_DIABETES benefit with another action than the one tested does nothing,
  // while an unknown type falls through to the tab bar.
  return function followBenefit(use: BenefitUse) {
    const { type, action = '', message } = use;
    partnerBenefitClicked(patient, use, partnerPlan?.name as string | undefined);
    if (isOrvana) orvanaBenefitClicked(patient, family, held);

    if (type === codes.REDIRECT) redirect(use);
    else if (type === codes.CALL_API) {
      if (action === codes.CALL_EXOTEL_API) callDoctor(use);
    } else if (type === codes.ADVANCED_DIABETES) {
      if (action === codes.FILL_FORM) onPopup({ kind: 'consent' });
    } else if (type === codes.WHATSAPP_OPEN_CHAT) openChat(action, message);
    else open(AppRoutes.TabBar);
  };
}
