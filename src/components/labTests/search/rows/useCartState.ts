/*
 * Derives the button state from the cart on each render; an item in the order in change counts as
 * added even if the cart holds it too.
 */
import type { Maybe } from '@/common/maybe';
import { diagnostics } from '@/config/strings/labTests';
import type { ItemId } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { orderInChange } from '../../orderInChange';

/** What a row's button says of its test, and does with it. */
export function useCartState(itemId: Maybe<ItemId>) {
  const cart = useDiagnosticsCart();
  // Compared as numbers, since "201" and 201 are the same item.
  const isIt = (id: ItemId) => Number(id) === Number(itemId);
  if (orderInChange(cart) && cart.modifiedOrderItemIds.some(isIt)) return diagnostics.alreadyAdded;
  return cart.cartItems.some(({ id }) => isIt(id)) ? 'REMOVE' : 'ADD';
}
