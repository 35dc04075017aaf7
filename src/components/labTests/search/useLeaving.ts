import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { DIAGNOSTICS_SEARCH_PAGE_SOURCES } from '@/helpers/analytics/names/sources';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orderInChange } from '../orderInChange';
import { useDiscardQuestion } from '../useDiscardQuestion';
import type { SearchParams } from './types';

const { EMPTY_CART_PAGE } = DIAGNOSTICS_SEARCH_PAGE_SOURCES;

/** The ways back from the search. While an order is being changed they give that up, the back key after a question. */
export function useLeaving({ sourcePage, movedFrom }: SearchParams) {
  const navigation = useNavigation<Navigation>();
  const cart = useDiagnosticsCart();
  const isModifying = Boolean(orderInChange(cart));
  const isFromOrders = movedFrom === AppRoutes.YourOrdersTest;

  const openHome = () => navigation.navigate(AppRoutes.TESTS, { homeScreenAttributes: { Source: 'Search' } });
  const askToDiscard = useDiscardQuestion(() => {
    if (!isFromOrders) openHome();
  });

  function goBack() {
    // The page of the empty cart has nothing to say any more.
    if (sourcePage === EMPTY_CART_PAGE && cart.cartItems.length)
      navigation.navigate(AppRoutes.TESTS, {
        openWidget: true,
        homeScreenAttributes: { Source: EMPTY_CART_PAGE },
      });
    else navigation.goBack();
  }

  const back = isModifying ? askToDiscard : goBack;
  useBackPress(useIsFocused(), back);
  return {
    back,
    cancel() {
      if (isModifying) cart.endSideBooking();
      if (isModifying && !isFromOrders) openHome();
      else goBack();
    },
  };
}
