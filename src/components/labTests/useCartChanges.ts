import type { DiagnosticsCartItem, ItemId } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';

/** Puts items into the lab-test cart and takes them out, also where the cart is to join an order. */
export function useCartChanges() {
  const cart = useDiagnosticsCart();
  return {
    add(item: DiagnosticsCartItem) {
      if (cart.resampleOrder) cart.endSideBooking(cart.sideBooking);
      cart.addCartItemTo(cart.resampleOrder ? undefined : cart.sideBooking, item);
    },
    remove: (itemId: ItemId) => cart.removeCartItem(itemId),
  };
}
