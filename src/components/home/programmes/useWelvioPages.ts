/*
 * Opens the health-check pages in the web view. Both ways in go through `open`, which shows the
 * loading indicator, gets a token, completes the address and navigates. When the web view calls
 * back, the patients and then the booked checks are loaded again, so that home reflects what was
 * done on the page.
 */
import { useNavigation } from '@react-navigation/native';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { bookingSource } from '@/graphql/thisDevice';
import { withQuery } from '@/helpers/links';
import { CommonBugFender } from '@/platform/logging';
import { isOwnHost } from '@/helpers/ownHosts';
import { useHome } from '../HomeContext';
import type { HomeNavigation } from '@/components/shared/homePages/types';

/** The web pages on which health checks are booked and looked up. */
export function useWelvioPages() {
  const navigation = useNavigation<HomeNavigation>();
  const patient = useCurrentPatient();
  const { returnAuthToken, getPatientApiCall } = useAuth();
  const { setLoading } = useUIElements();
  const { loadWelvioAppointments } = useHome();

  /** A health check may have been booked on the page, for somebody new. */
  async function reload() {
    // The patients come first, since the page may have added one. A failure here is ignored, so
    // the appointments are loaded again in either case.
    await getPatientApiCall().catch(() => {});
    loadWelvioAppointments();
  }

  // `more` goes into the address and `params` to the screen. `params` is spread last, so a key
  // such as `covidUrl` in it would replace the one built here.
  async function open(page: string, more: { patient_id?: string }, params: object) {
    setLoading(true);
    try {
      const token = (await returnAuthToken()) ?? '';
      const user = { utm_token: token, utm_mobile_number: patient?.mobileNumber ?? '' };
      // The token and mobile number go only to a page on one of our own hosts; for other pages
      // `false` is spread, which adds nothing.
      const covidUrl = withQuery(page, { ...(isOwnHost(page) && user), ...more, deviceType: bookingSource });
      // Without a token no page is opened, whichever host it is on.
      if (token)
        navigation.navigate(AppRoutes.WelvioWebView, {
          covidUrl,
          goBackCallback: () => void reload(),
          ...params,
        });
    } catch (error) {
      void CommonBugFender('regenerateJWTToken_ConsultRoom', error);
    } finally {
      setLoading(false);
    }
  }

  const { WELVIO_BOOKING_URL, WELVIO_BOOKING_APPOINTMENT_URL } = AppConfig.Configuration;
  return {
    openWelvioBookings: () =>
      open(WELVIO_BOOKING_URL, { patient_id: patient?.id ?? '' }, { source: 'welvio' }),
    openWelvioAppointments: () => open(WELVIO_BOOKING_APPOINTMENT_URL, {}, {}),
  };
}
