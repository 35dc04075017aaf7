import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import type { DiagnosticsCartItem, ItemId } from '@/helpers/labTests/types';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { obstacleTo, orderInChange } from './orderInChange';

/** Puts items into the lab-test cart and takes them out, also where the cart is to join an order. */
export function useCartChanges() {
  const cart = useDiagnosticsCart();
  const { showVelAlert } = useUIElements();
  // Without an order in change the list is empty, and stays so.
  const changeOrder = (itemId: ItemId, added: readonly DiagnosticsCartItem[] = []) =>
    cart.setModifiedPatientCart((carts) =>
      carts.map(({ patientId, cartItems }) => ({
        patientId,
        cartItems: [...cartItems.filter(({ id }) => Number(id) !== Number(itemId)), ...added],
      })),
    );
  return {
    /** Tells whether the item has come into the cart; where it has not, the user knows why. */
    add(item: DiagnosticsCartItem) {
      const obstacle = obstacleTo(item, orderInChange(cart));
      if (obstacle) {
        showVelAlert({ title: common.uhOh, description: obstacle });
        return false;
      }
      if (cart.resampleOrder) cart.endSideBooking();
      cart.addCartItem(item);
      changeOrder(item.id, [item]);
      return true;
    },
    remove(itemId: ItemId) {
      cart.removeCartItem(itemId);
      cart.removeMultiPatientCartItems(itemId);
      changeOrder(itemId);
    },
  };
}
