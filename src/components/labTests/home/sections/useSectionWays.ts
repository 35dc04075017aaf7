/*
 * Gives a section of the lab-test home its three ways out: the listing of its items, the listing
 * of its categories, and a single category. All of them share `params`, which hands the whole
 * section to the next screen together with the city. Only the tap on a category sends an event.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { diagnostics } from '@/config/strings/labTests';
import { DiagnosticHomePageWidgetClicked } from '@/helpers/analytics/labTests/home';
import { nameFormater } from '@/helpers/text';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useCurrentPatient } from '@/providers/patients';
import { useTestsHome } from '../useTestsHome';
import type { Section, SectionItem } from './types';

const RADIOLOGY = 'vudovuderovozi://radiology?';

/** Where a section leads. */
export function useSectionWays(section: Section) {
  const navigation = useNavigation<Navigation>();
  const { cityId, cityName } = useTestsHome();
  const currentPatient = useCurrentPatient();
  const { isDiagnosticOrvanaSubscription: isMember } = useDiagnosticsCart();
  const params = { movedFrom: AppRoutes.Tests, data: section, cityId };

  return {
    openItems: () => navigation.navigate(AppRoutes.TestListing, { ...params }),
    openCategories: () => navigation.navigate(AppRoutes.TestWidgetListing, params),
    openCategory({ itemTitle, redirect_url_app: link }: SectionItem) {
      DiagnosticHomePageWidgetClicked({
        patient: currentPatient,
        isMember,
        sectionName: nameFormater(section.diagnosticWidgetTitle, 'title'),
        city: cityName,
        categoryName: itemTitle,
      });
      // A category with a link opens in the web view, at what is left once the prefix is cut off;
      // a link without the prefix goes through unchanged. Without a link the listing opens under
      // the category's title, which `openItems` leaves out.
      if (link)
        navigation.navigate(AppRoutes.WelvioWebView, {
          covidUrl: link.replace(RADIOLOGY, ''),
          source: diagnostics.radiology,
          currentPatient,
        });
      else navigation.navigate(AppRoutes.TestListing, { ...params, widgetName: itemTitle });
    },
  };
}
