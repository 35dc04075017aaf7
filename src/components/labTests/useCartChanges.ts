import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import type { DiagnosticsCartItem, ItemId } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { obstacleTo, orderInChange } from './orderInChange';

/** Puts items into the lab-test cart and takes them out, also where the cart is to join an order. */
export function useCartChanges() {
  const cart = useDiagnosticsCart();
  const { showVelAlert } = useUIElements();
  return {
    /** Tells whether the item has come into the cart; where it has not, the user knows why. */
    add(item: DiagnosticsCartItem) {
      const obstacle = obstacleTo(item, orderInChange(cart));
      if (obstacle) {
        showVelAlert({ title: common.uhOh, description: obstacle });
        return false;
      }
      if (cart.resampleOrder) cart.endSideBooking(cart.sideBooking);
      cart.addCartItemTo(cart.resampleOrder ? undefined : cart.sideBooking, item);
      return true;
    },
    remove: (itemId: ItemId) => cart.removeCartItem(itemId),
  };
}
