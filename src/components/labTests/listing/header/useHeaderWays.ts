import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { PubSubTypes } from '@/common/pubSubTypes';
import { AppRoutes } from '@/common/routes';
import { TEST_LISTING_HEADER_SOURCE } from '@/config/tables/labTestWords';
import { DIAGNOSTICS_SEARCH_PAGE_SOURCES } from '@/helpers/analytics/names/sources';
import { goTo } from '@/helpers/goTo';
import { calculateDiagnosticCartItems } from '@/helpers/labTests/patients';
import { navigateToHome } from '@/helpers/navigation';
import { publish } from '@/platform/bus';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orderInChange } from '../../orderInChange';

export type TestListingHeaderProps = {
  /** The title, in capitals. */
  headerText?: string;
  /** The kind of page. */
  movedFrom?: (typeof TEST_LISTING_HEADER_SOURCE)[keyof typeof TEST_LISTING_HEADER_SOURCE];
  /** The route of the page before. */
  forBackPressMovedFrom?: string;
  /** Shows the buttons for the search and the cart. */
  showRightView?: boolean;
  /** On a listing: shows what the cart holds. */
  onCartIconPress?: () => void;
  /** The summary of the cart stands open, and dims the header with the page. */
  isCovered?: boolean;
};

const { HOMEPAGE, DEEPLINK, LISTING } = TEST_LISTING_HEADER_SOURCE;

/** Back from a page that `opener` has opened. An empty cart that was left for a test is not shown again. */
export function leaveFor(opener?: string) {
  if (opener === AppRoutes.EmptyTestsCart) goTo({ name: AppRoutes.Tests, params: { openWidget: true } });
  else publish(PubSubTypes.Back);
}

/** Where the header leads, and how many items wait in the cart. */
export function useHeaderWays(props: TestListingHeaderProps) {
  const { movedFrom, forBackPressMovedFrom, onCartIconPress } = props;
  const navigation = useNavigation<Navigation>();
  const cart = useDiagnosticsCart();
  const { cartItems, patientCartItems } = cart;
  const order = orderInChange(cart);
  const count = order ? cartItems.length : calculateDiagnosticCartItems(cartItems, patientCartItems).length;

  return {
    count,
    goBack() {
      if (movedFrom === HOMEPAGE || movedFrom === DEEPLINK) navigateToHome();
      else leaveFor(forBackPressMovedFrom);
    },
    search: () =>
      navigation.navigate(AppRoutes.SearchTestScene, {
        sourcePage: DIAGNOSTICS_SEARCH_PAGE_SOURCES.ITEM_LISTING_PAGE,
      }),
    openCart() {
      if (order) navigation.navigate(AppRoutes.ReviewOrder);
      else if (!count) navigation.navigate(AppRoutes.EmptyTestsCart, { movedFrom });
      else if (movedFrom === LISTING) onCartIconPress?.();
      else navigation.navigate(AppRoutes.TESTS, { openWidget: true });
    },
  };
}
