/*
 * Adds the page's name, the patient and the family to what the callers report, and passes it on to
 * the shared home events or to the pharmacy's own. Most data come from hooks at render time; the
 * subscription is read from the store when a scroll report is sent. Reporting a page view also
 * moves the tab journey on, so that call changes shared state.
 */
import { useHomeEvents } from '@/components/shared/homePages/events';
import { firePharmacyHomepageViewedEvent } from '@/helpers/analytics/landingPages';
import { getUserType } from '@/helpers/profiles';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAllCurrentPatients } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { pharmacyScrollScreenEvent } from '../../productCards/hotSellers/events';

const SOURCE = 'Medicine Screen';
const PAGE = 'Medicine';

/** What the pharmacy's home reports beyond the events of its sections. */
export function usePharmacyHomeEvents() {
  const { currentPatient: patient, allCurrentPatients: family } = useAllCurrentPatients();
  const { tabRouteJourney: journey, setTabRouteJourney } = useAppCommonData();
  const { postHomeFirebaseEvent, postHomeCleverTapEvent } = useHomeEvents();

  return {
    postPharmacyHomeFirebaseEvent: (event: 'BUY_MEDICINES' | 'ORDER_TESTS' | 'FIND_A_DOCTOR') =>
      postHomeFirebaseEvent(event, SOURCE),

    postSearchOpened: () => void postHomeCleverTapEvent('Pharmacy Buy Medicines Clicked', SOURCE),

    postConsultOpened(title: string, isHospitalVisit: boolean) {
      const told = {
        'Journey Type': 'Overall Consult',
        'CTA Name': title,
        'Nav src': isHospitalVisit ? 'Medicines- Hospital Visit' : 'Medicines- Video Consult',
      };
      void postHomeCleverTapEvent('Consult Homescreen Book doctor appointment clicked', SOURCE, told, SOURCE);
    },

    /** From where the user came to the page. */
    postPageViewed() {
      // Read before the journey is overwritten. From a current route 'Consult' the event says
      // 'Consult' and the journey becomes Consult, then Medicine; with no journey yet the event
      // says 'app home' and Medicine stands in both places.
      const last = journey?.currentRoute ?? 'Home';
      setTabRouteJourney({ previousRoute: journey?.currentRoute ?? PAGE, currentRoute: PAGE });
      if (last) firePharmacyHomepageViewedEvent(last === 'Home' ? 'app home' : last);
    },

    postScrolls(scrolls: number, source: string | undefined) {
      // Read at the time of the call, so the report has the latest subscription and cart changes
      // don't render the users of this hook again.
      const { cartSubscriptionDetails: subscription } = pharmacyCartSelector(store.getState());
      const type = getUserType(family);
      pharmacyScrollScreenEvent(type, patient, subscription?.userSubscriptionId, source, scrolls);
    },
  };
}
