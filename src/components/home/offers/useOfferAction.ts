/*
 * Turns the call to action of an offer into navigation. The handler it returns derives an action
 * from the offer; three actions have an entry in a table that posts a page view and navigates, and
 * the rest go to followBanner.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useCurrentPatient } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import {
  DiagnosticHomepageViewedEvent,
  firePharmacyHomepageViewedEvent,
} from '@/helpers/analytics/landingPages';
import { DiagnosticHomePageSource } from '@/helpers/analytics/names/sources';
import { useHomeEvents } from '@/components/shared/homePages/events';
import { followBanner } from '@/components/shared/homePages/followBanner';
import type { HomeNavigation } from '@/components/shared/homePages/types';
import { getOfferCtaAction } from '@/components/shared/offers/model';
import type { Offer } from '@/components/shared/offers/types';

/** Opens what an offer is for. */
export function useOfferAction() {
  const navigation = useNavigation<HomeNavigation>();
  const { setBannerData } = useAppCommonData();
  const { shouldCallConsultConfigApi: reloadRef } = useConsultData();
  const { postConsultHomepageViewedEvent } = useHomeEvents();
  const patient = useCurrentPatient();

  // The undefined in the type makes the handler check each lookup, as an action without an entry
  // must fall through to followBanner.
  const tabs: Record<string, (() => void) | undefined> = {
    SPECIALITY_LISTING: () => {
      postConsultHomepageViewedEvent('Offer widget HP');
      // Set before navigating, so that the flag is already there when the consult page opens.
      // Changing a ref causes no render.
      reloadRef.current = true;
      navigation.navigate(AppRoutes.ConsultHomeScreen);
    },
    PHARMACY_LANDING: () => {
      navigation.navigate(AppRoutes.MEDICINES);
      firePharmacyHomepageViewedEvent('offer widger HP');
    },
    DIAGNOSTICS_LANDING: () => {
      DiagnosticHomepageViewedEvent(patient, 'Offer widget HP');
      navigation.navigate(AppRoutes.TESTS, {
        homeScreenAttributes: { Source: DiagnosticHomePageSource.BANNER },
      });
    },
  };

  return async function onOfferCtaPress({ cta }: Offer) {
    const param = cta?.path?.param ?? '';
    // A param with this scheme outranks the vertical: the action stays undefined, so the offer is
    // followed by its param even if its vertical has an entry in the table.
    const isLink = param.includes('vudovuderovozi://');
    const action = isLink ? undefined : getOfferCtaAction(cta?.path?.vertical);
    // The page that opens has banners of its own.
    setBannerData(null);
    const openTab = tabs[action ?? ''];
    if (openTab) return openTab();
    return followBanner({ type: 'REDIRECT', cta_action: action, param });
  };
}
