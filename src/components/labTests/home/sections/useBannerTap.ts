/*
 * Returns the handler for a tap on a banner of the lab-test home. `targetOf` decides where the
 * banner leads; the handler reports the tap first and navigates second, to a page, to one test or
 * to a listing. Pages branch once more in `openPage`, by the banner's title and then by its
 * address.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import type { LabTestBanner } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { AppConfig } from '@/config/AppConfig';
import { diagnostics } from '@/config/strings/labTests';
import { DiagnosticBannerClick } from '@/helpers/analytics/labTests/home';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { useTestsHome } from '../useTestsHome';
import { targetOf } from './model';

/** Opens what a banner leads to. The pages open addresses of known hosts only. */
export function useBannerTap() {
  const navigation = useNavigation<Navigation>();
  const { cityId, cityName } = useTestsHome();
  const currentPatient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();

  function openPage(address: string, title = '') {
    const { WEB_URL_PREFIX, RADIOLOGY_URL } = AppConfig.Configuration;
    // The title is checked before the address, so a radiology banner opens the configured page
    // even if its own address contains "deal". Only the title is lowered: the word it is compared
    // with has to be in lower case to match.
    if (title.toLowerCase().includes(diagnostics.radiology))
      navigation.navigate(AppRoutes.WelvioWebView, {
        covidUrl: `${WEB_URL_PREFIX}${RADIOLOGY_URL}`,
        source: diagnostics.radiology,
        currentPatient,
      });
    else if (address.includes('deal'))
      navigation.navigate(AppRoutes.DealPageWebView, {
        url: address,
        'redirect src': 'Diagnostic Homepage',
        dealId: address.split('/').at(-1),
      });
    else navigation.navigate(AppRoutes.CovidScan, { covidUrl: address });
  }

  return (banner: LabTestBanner, index: number) => {
    const target = targetOf(banner);
    // Without a target the tap does nothing: no event is sent and the page stays.
    if (!target) return;
    // Positions count from 1 in the event: the first banner, index 0, is reported as 1.
    const tell = (itemId: number) =>
      DiagnosticBannerClick({
        patient: currentPatient,
        isMember,
        position: index + 1,
        itemId,
        title: banner.bannerTitle,
        city: cityName,
      });
    try {
      if (target.kind === 'page') {
        // An item id that is missing, empty or 0 gives way to the banner's own id.
        tell(Number(banner.itemId || banner.id));
        openPage(target.address, banner.bannerTitle);
      } else if (target.kind === 'test') {
        tell(Number(target.id));
        navigation.navigate(AppRoutes.TestDetails, { itemId: target.id, comingFrom: AppRoutes.Tests });
      } else {
        // A listing stands for no single item, so the event carries 0.
        tell(0);
        navigation.navigate(AppRoutes.TestListing, {
          movedFrom: diagnostics.deeplink,
          widgetName: target.name,
          cityId,
        });
      }
    } catch (error) {
      void CommonBugFender(`renderSliderItem__handleNavigationFromBanner_${AppRoutes.Tests}`, error);
    }
  };
}
