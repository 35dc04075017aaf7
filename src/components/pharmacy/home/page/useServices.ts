/*
 * Gathers the three ways out of the page: to the search, to lab tests and to a consultation. Each
 * one navigates with the parameters its target expects and reports the tap through
 * usePharmacyHomeEvents and the analytics helpers. A consultation also leaves word in refs shared
 * through ConsultData, because not all of it travels in the parameters. Lab tests and
 * consultations are wrapped in getHomeCTAAction, the search is not.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/common/navigation';
import { callSearchInitApi } from '@/api/productSearch';
import { AppRoutes } from '@/common/routes';
import { getHomeCTAAction } from '@/components/shared/homePages/getHomeCTAAction';
import { DiagnosticCtaClicked, DiagnosticHomepageViewedEvent } from '@/helpers/analytics/landingPages';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useConsultData } from '@/providers/ConsultData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { postUniversalSearchEvent } from '../../productCards/hotSellers/events';
import { usePharmacyHomeEvents } from './events';

/** The ways from the pharmacy to what the user is looking for. */
export function useServices() {
  const navigation = useNavigation<Navigation>();
  const patient = useCurrentPatient();
  const { authToken } = useAuth();
  const { nonCardDiscountPercentage } = useAppCommonData();
  const {
    isFromConsultDoctor: fromDoctorRef,
    isHospitalVisit: hospitalVisitRef,
    shouldCallConsultConfigApi: reloadRef,
  } = useConsultData();
  const { isDiagnosticOrvanaSubscription } = useDiagnosticsCart();
  const { buyAgainProducts } = useSelector(pharmacyHomepageSelector);
  const { postPharmacyHomeFirebaseEvent, postSearchOpened, postConsultOpened } = usePharmacyHomeEvents();

  function openMedicineSearch(isSearchScreenToggleOptionsVisible: boolean) {
    // Not awaited, so a slow answer doesn't hold up the opening of the search.
    void callSearchInitApi(authToken);
    // The products to buy again and the discount are taken as they stand at the tap; the search
    // screen gets copies of these references, not later updates.
    navigation.navigate(AppRoutes.MedicineSearch, {
      alsoBoughtItems: buyAgainProducts,
      navSrcForSearchSuccess: 'Pharmacy Home',
      isUniversalSearch: true,
      nonCardDiscountPercentage,
      isSearchScreenToggleOptionsVisible,
    });
    // Reported after navigating, so the move to the search is asked for first.
    postPharmacyHomeFirebaseEvent('BUY_MEDICINES');
    postSearchOpened();
    postUniversalSearchEvent('INIT');
  }

  function openLabTests() {
    navigation.navigate(AppRoutes.TESTS, {
      focusSearch: true,
      homeScreenAttributes: {
        'Nav src': 'hero banner',
        'Page Name': 'Medicines Screen',
        Source: 'HOMEPAGE_CTA',
      },
    });
    DiagnosticCtaClicked(patient, isDiagnosticOrvanaSubscription, 'Main Home CTA');
    postPharmacyHomeFirebaseEvent('ORDER_TESTS');
    DiagnosticHomepageViewedEvent(patient, 'Homepage hero button');
  }

  function openConsult(title: string, isHospitalVisit: boolean) {
    // The three refs are set before navigating, so that the consult screen finds them when it
    // opens. Changing a ref renders nothing, so set afterwards they could go unnoticed. The first
    // two are opposites: a hospital visit gives false and true, a video consult true and false.
    fromDoctorRef.current = !isHospitalVisit;
    hospitalVisitRef.current = isHospitalVisit;
    reloadRef.current = true;
    // A hospital visit passes no parameters at all; a video consult asks for the online mode.
    navigation.navigate(
      AppRoutes.ConsultHomeScreen,
      isHospitalVisit ? undefined : { isOnlineConsultMode: true, consultTypeCta: 'Secondary' },
    );
    postPharmacyHomeFirebaseEvent('FIND_A_DOCTOR');
    // The title of the tile goes into the event as 'CTA Name'; the flag decides its 'Nav src'.
    postConsultOpened(title, isHospitalVisit);
  }

  return {
    openMedicineSearch,
    openLabTests: () => getHomeCTAAction(2, openLabTests),
    // A caller that gives a title alone gets a video consult, since the flag is false by default.
    openConsult: (title: string, isHospitalVisit = false) =>
      getHomeCTAAction(3, () => openConsult(title, isHospitalVisit)),
  };
}
