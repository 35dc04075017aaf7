import { useState } from 'react';
import { useSelector } from 'react-redux';
import { callTurretSearchAddToCartApi } from '@/api/productSearch';
import type { ProductDetails } from '@/common/pharmacyTypes';
import { getCartItemQty } from '@/helpers/pharmacy/shipments';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { useCartActions } from '../../cart/useCartActions';
import { useAddedToast } from '../../productCards/useAddedToast';
import { postAddedToCart } from '../events';
import { productOf } from '../model';
import type { FastSubstitute } from '../related/useFastSubstitutes';
import { productOfSubstitute } from '../similar/model';

/** Milliseconds for which the page says that its product was added: after a tap on its main button, and on others. */
const LONG = 3000;
const SHORT = 2000;

/** How many of the product the user wants, and the way to have as many in the cart, also of what can replace it. */
export function useAddToCart(details: ProductDetails | undefined, section?: string) {
  const { authToken } = useAuth();
  const patientId = useCurrentPatient()?.id;
  const { serverCartItems } = useSelector(pharmacyCartSelector);
  const [shownFor, setShownFor] = useState(LONG);
  const notice = useAddedToast(shownFor);
  const [chosen, setChosen] = useState({ at: '', quantity: 1 });
  /** The month's supply is recommended once for each visit of the page. */
  const [wasNudged, setWasNudged] = useState(false);
  const sku = details?.sku ?? '';
  const actions = useCartActions({
    source: 'Pharmacy PDP',
    reportsItself: true,
    onAdded: (added) => added.sku === sku && notice.show(),
  });
  const held = actions.quantityOf(sku);
  const lines = (serverCartItems ?? []).map((line) => [line?.sku, line?.quantity]);
  // A quantity that was chosen before the cart changed no longer counts.
  const at = JSON.stringify([sku, held, lines]);
  const quantity = chosen.at === at ? chosen.quantity : held || 1;
  const nudge = wasNudged ? undefined : actions.nudge;

  function put(count: number, substitute?: FastSubstitute) {
    if (!details) return;
    const product = substitute ? productOfSubstitute(substitute) : productOf(details);
    void callTurretSearchAddToCartApi(authToken, product.sku);
    postAddedToCart({ product: details, substitute, section, patientId });
    void actions.add(product, undefined, count);
  }

  return {
    quantity,
    setQuantity: (wanted: number) => setChosen({ at, quantity: wanted }),
    /** True only once the back end has the product in the cart, as only then the cart's price is known. */
    isInCart: getCartItemQty(serverCartItems, sku) > 0,
    isSaving: actions.isSaving,
    add() {
      setShownFor(LONG);
      put(quantity);
    },
    addFromBar() {
      setShownFor(SHORT);
      put(quantity);
    },
    tellBundleAdded() {
      setShownFor(SHORT);
      notice.show();
    },
    addSubstitute: (substitute: FastSubstitute, count: number) => put(count, substitute),
    actions,
    isNoticeShown: notice.isShown,
    nudge: nudge && {
      ...nudge,
      close() {
        setWasNudged(true);
        nudge.close();
      },
    },
  };
}

export type PageCart = ReturnType<typeof useAddToCart>;
