/*
 * Decides what the page's main button says and does, from the route's parameters and the state of
 * the cart. The title and the action come together from mainActionOf, and pressing adds the item,
 * opens the cart, or does both in that order.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import type { LabTestDetails } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE } from '@/config/tables/labTestWords';
import type { ItemId } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orderInChange } from '../../orderInChange';
import { useCartChanges } from '../../useCartChanges';
import type { TestInfo } from '../types';
import { cartItemOf, mainActionOf } from './model';
import type { TestDetailsParams } from './params';

type Shown = { itemId?: ItemId; content?: LabTestDetails; testInfo?: TestInfo };

/** The button of the page: puts the item into the cart, or leads on to it. */
export function useDetailsCart(
  params: TestDetailsParams,
  { itemId, content, testInfo }: Shown,
  onAdd: (testInfo: TestInfo) => void,
) {
  const navigation = useNavigation<Navigation>();
  const cart = useDiagnosticsCart();
  const changes = useCartChanges();
  const order = orderInChange(cart);

  // Ids may be text or numbers, so both sides are compared as numbers. An unknown id becomes NaN,
  // which equals nothing, and the item then counts as not ordered.
  const isIt = (id: ItemId) => Number(id) === Number(itemId);
  const isOrdered = cart.modifiedOrderItemIds.some(isIt);
  const isInCart = cart.cartItems.some(({ id }) => Number(id) === Number(testInfo?.ItemID));
  const { title, does } = mainActionOf(params, isOrdered, isInCart);

  function openCart() {
    // While an order is being changed, its review takes the place of choosing patients.
    if (order) navigation.navigate(AppRoutes.ReviewOrder);
    else
      navigation.navigate(AppRoutes.AddPatients, {
        movedFrom: DIAGNOSTIC_PATIENT_SELECTION_PAGE_VIEWED_SOURCE.TEST_DETAILS,
        ctag: params.testDetails?.ctags,
      });
  }
  function press() {
    if (does !== 'openCart') {
      // Without price and content no cart item can be built, so nothing is added, reported or
      // opened.
      if (!testInfo || !content) return;
      changes.add(cartItemOf(testInfo, content));
      onAdd(testInfo);
    }
    if (does !== 'add') openCart();
  }
  // An item already in the order needs neither price nor content, because the button then only
  // leads on.
  return { title, isDisabled: !isOrdered && !(testInfo && content), press };
}
