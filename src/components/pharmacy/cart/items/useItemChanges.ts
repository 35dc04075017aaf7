/*
 * Supplies the actions behind a cart row: opening its product page, removing it and stepping its
 * quantity by one. Both changes first read the Redux store at the moment of the tap, because the
 * values captured at the last render may be out of date, and return silently when the change no
 * longer applies. What passes goes to the server through `change` and to analytics through
 * `report`, which adds the health credits to the event.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { ProductPageViewedSource } from '@/helpers/analytics/names/sources';
import { pharmacyCartSelector, quantityInCart } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { reportCartAction } from '../shared/events';
import { useCartChange } from '../shared/useCartChange';
import { useCartPayment } from '../shared/useCartPayment';
import { isAvailable, type CartLine } from './model';

/** What the user does with the items of the cart. */
export function useItemChanges() {
  const navigation = useNavigation<StackNavigation>();
  const change = useCartChange();
  const { healthCredits } = useCartPayment();

  // The quantity is the new total for the SKU, not a difference, so a removal sends 0.
  const linesOf = ({ sku: medicineSKU }: CartLine, quantity: number) => ({
    medicineOrderCartLineItems: [{ medicineSKU, quantity }],
  });
  const report = (action: string, { sku }: CartLine, quantity: number) =>
    reportCartAction(action, healthCredits, { 'SKU ID': sku, Quantity: quantity });

  return {
    open: ({ urlKey }: CartLine) =>
      navigation.push(AppRoutes.ProductDetailPage, {
        urlKey: urlKey ?? '',
        movedFrom: ProductPageViewedSource.CART,
      }),
    remove(item: CartLine) {
      // A second tap: the item is being removed already.
      if (!quantityInCart(pharmacyCartSelector(store.getState()), item.sku)) return;
      report('item_removed_from_cart', item, 0);
      void change('DELETE_ITEM_FROM_CART', linesOf(item, 0));
    },
    changeQuantity(item: CartLine, by: 'add' | 'subtract') {
      // A second tap may come before the buttons have been drawn as inactive.
      if (!isAvailable(item) || pharmacyCartSelector(store.getState()).serverCartLoading) return;
      // From 2, 'add' sends 3 and 'subtract' sends 1; a missing quantity counts as 0.
      const quantity = (item.quantity ?? 0) + (by === 'add' ? 1 : -1);
      void change('UPDATE_CART_ITEM_QUANTITY', linesOf(item, quantity));
      report(by === 'add' ? 'item_quantity_increased' : 'item_quantity_decreased', item, quantity);
    },
  };
}

export type ItemChanges = ReturnType<typeof useItemChanges>;
