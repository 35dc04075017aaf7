import { useState } from 'react';
import { useSelector } from 'react-redux';
import { callTurretSearchAddToCartApi } from '@/api/productSearch';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { getCartItemQty } from '@/helpers/pharmacy/shipments';
import { useAuth } from '@/providers/Auth';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { useCartActions } from '../../cart/useCartActions';
import { useAddedToast } from '../../productCards/useAddedToast';
import { productOf } from '../model';

const SHOWN_FOR = 3000;

/** How many of the product the user wants, and the way to have as many in the cart. */
export function useAddToCart(details: ProductDetails | undefined, section?: string) {
  const { authToken } = useAuth();
  const { serverCartItems } = useSelector(pharmacyCartSelector);
  const notice = useAddedToast(SHOWN_FOR);
  const [chosen, setChosen] = useState({ sku: '', held: 0, quantity: 1 });
  /** The month's supply is recommended once for each visit of the page. */
  const [wasNudged, setWasNudged] = useState(false);
  const actions = useCartActions({
    source: 'Pharmacy PDP',
    section: { section },
    onAdded: notice.show,
  });

  const sku = details?.sku ?? '';
  const held = actions.quantityOf(sku);
  const isChosen = chosen.sku === sku && chosen.held === held;
  // A quantity that was chosen before the cart changed no longer counts.
  const quantity = isChosen ? chosen.quantity : held || 1;
  const nudge = wasNudged ? undefined : actions.nudge;

  return {
    quantity,
    setQuantity: (wanted: number) => setChosen({ sku, held, quantity: wanted }),
    /** True only once the back end has the product in the cart, as only then the cart's price is known. */
    isInCart: getCartItemQty(serverCartItems, sku) > 0,
    isSaving: actions.isSaving,
    add() {
      if (!details) return;
      void callTurretSearchAddToCartApi(authToken, sku);
      void actions.add(productOf(details), undefined, quantity);
    },
    notice,
    nudge: nudge && {
      ...nudge,
      close() {
        setWasNudged(true);
        nudge.close();
      },
    },
  };
}
