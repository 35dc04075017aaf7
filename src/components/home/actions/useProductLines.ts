/*
 * Pairs three destinations with the analytics that belong to them. Each returned handler passes
 * its opener, uncalled, to `getHomeCTAAction` together with a number, so it is that helper which
 * decides whether and when the opener runs. The openers navigate and report in one go, without
 * waiting for any event to be sent.
 */
import { useNavigation } from '@react-navigation/native';
import { useConsultData } from '@/providers/ConsultData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { DiagnosticCtaClicked, DiagnosticHomepageViewedEvent } from '@/helpers/analytics/landingPages';
import { DiagnosticHomePageSource } from '@/helpers/analytics/names/sources';
import { useHomeEvents } from '@/components/shared/homePages/events';
import { HOME_SOURCE, type HomeNavigation } from '@/components/shared/homePages/types';
import { getHomeCTAAction } from '@/components/shared/homePages/getHomeCTAAction';

const cameFrom = DiagnosticHomePageSource.HOMEPAGE_CTA;

/** The tiles at the top of home: one tap into medicines, lab tests or a consultation. */
export function useProductLines() {
  const navigation = useNavigation<HomeNavigation>();
  const patient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  const { isFromConsultDoctor: fromDoctorRef, shouldCallConsultConfigApi: reloadRef } = useConsultData();
  const { postHomeFirebaseEvent, postHomeCleverTapEvent, postConsultHomepageViewedEvent } = useHomeEvents();

  const openMedicines = () => {
    postHomeFirebaseEvent('BUY_MEDICINES', HOME_SOURCE);
    // `void` marks the promise as deliberately not awaited, so the navigation below does not wait
    // for the event to be put together.
    void postHomeCleverTapEvent('Pharmacy Buy Medicines Clicked', HOME_SOURCE);
    navigation.navigate(AppRoutes.MEDICINES, { comingFrom: cameFrom });
  };

  const openLabTests = () => {
    navigation.navigate(AppRoutes.TESTS, {
      focusSearch: true,
      homeScreenAttributes: { 'Nav src': 'hero banner', 'Page Name': HOME_SOURCE, Source: cameFrom },
    });
    DiagnosticCtaClicked(patient, isDiagnosticOrvanaSubscription, 'Main Home CTA');
    postHomeFirebaseEvent('ORDER_TESTS', HOME_SOURCE);
    DiagnosticHomepageViewedEvent(patient, 'Homepage hero button');
  };

  const openConsultations = (tile: string) => {
    // Both refs are set before the navigation, so that whatever reads them while the next screen
    // mounts already finds true. Being refs, they cause no render here.
    fromDoctorRef.current = true;
    reloadRef.current = true;
    navigation.navigate(AppRoutes.ConsultHomeScreen);
    postHomeFirebaseEvent('FIND_A_DOCTOR', HOME_SOURCE);
    // The tile's name travels from the press through `openConsultations` into 'CTA Name', so tiles
    // that share this handler can be told apart in the event.
    void postHomeCleverTapEvent(
      'Consult Homescreen Book doctor appointment clicked',
      HOME_SOURCE,
      { 'Journey Type': 'Overall Consult', 'CTA Name': tile },
      HOME_SOURCE,
    );
    postConsultHomepageViewedEvent('Homepage banner');
  };

  return {
    onMecidineHomeIconPress: () => getHomeCTAAction(1, openMedicines),
    onLabTestIconPress: () => getHomeCTAAction(2, openLabTests),
    onConsultIconPress: (tile: string) => getHomeCTAAction(3, () => openConsultations(tile)),
  };
}
