/*
 * Builds the breadcrumbs above the item: home, at most one page between, and the item itself. The
 * page between is looked up by the route the user came from. An order being changed affects two
 * links: home first asks about discarding it, and the cart leads to its review.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { BreadcrumbLink } from '@/components/ui/Breadcrumb';
import { DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE } from '@/config/tables/labTestWords';
import { DiagnosticHomePageSource, DIAGNOSTICS_SEARCH_PAGE_SOURCES } from '@/helpers/analytics/names/sources';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orderInChange } from '../../orderInChange';
import { useDiscardQuestion } from '../../useDiscardQuestion';

/** The pages by which the user came, as breadcrumbs; none for users who followed a link. */
export function useTrail(comingFrom: string | undefined, itemName: string): BreadcrumbLink[] {
  const navigation = useNavigation<Navigation>();
  const order = orderInChange(useDiagnosticsCart());
  const openHome = () =>
    navigation.navigate(AppRoutes.TESTS, {
      homeScreenAttributes: { Source: DiagnosticHomePageSource.TEST_DETAILS },
    });
  // This hook has to run before the early return below, because hooks must be called in the same
  // order on every render.
  const askToDiscard = useDiscardQuestion(openHome);
  if (!comingFrom) return [];

  const between: Record<string, BreadcrumbLink | undefined> = {
    [AppRoutes.SearchTestScene]: {
      title: 'Test Search',
      // With merge, the search page keeps the parameters it already has and only its sourcePage is
      // replaced.
      onPress: () =>
        navigation.navigate(
          AppRoutes.SearchTestScene,
          { sourcePage: DIAGNOSTICS_SEARCH_PAGE_SOURCES.TEST_DETAIL_PAGE },
          { merge: true },
        ),
    },
    [AppRoutes.TestListing]: {
      title: 'Test Listing',
      // Merged, so that the listing keeps showing the same tests.
      onPress: () => navigation.navigate(AppRoutes.TestListing, {}, { merge: true }),
    },
    [AppRoutes.CartPage]: {
      title: 'Cart',
      // Without an order in change, the patients' page opens on an emptied stack, so this item's
      // page does not stay beneath it.
      onPress: () =>
        order
          ? navigation.navigate(AppRoutes.ReviewOrder)
          : navigateToScreenWithEmptyStack(AppRoutes.AddPatients, {
              movedFrom: DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE.TEST_DETAILS,
            }),
    },
  };
  // A route without an entry yields an empty list that flattens away. From the cart the trail is
  // Home, Cart, item; from an unlisted page it is Home, item. The last crumb has no onPress, as it
  // is the page itself.
  return [
    { title: 'Home', onPress: order ? askToDiscard : openHome },
    ...[between[comingFrom] ?? []].flat(),
    { title: itemName },
  ];
}
