import { useState } from 'react';
import { useSelector } from 'react-redux';
import { callSearchHitApi } from '@/api/productSearch';
import { addPharmaItemToCart } from '@/helpers/pharmacy/addPharmaItemToCart';
import { getCartItemQty } from '@/helpers/pharmacy/shipments';
import type { Attributes } from '@/platform/analytics';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useCurrentPatient } from '@/providers/patients';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector, quantityInCart } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { store } from '@/store/store';
import { useStockPromise } from '../places/useStockPromise';
import { clevertapNotifyMe } from '../productCards/events';
import type { Product } from '../productCards/model';
import { useCartChange } from './shared/useCartChange';

type CartOrigin = {
  /** How events name the list or page. */
  source: string;
  section?: { section?: string; categoryId?: string; categoryName?: string };
  /** What the user searched for, where a search has shown the products. */
  searchText?: string;
  /** The host itself reports additions; else they are reported at once. */
  reportsItself?: boolean;
  /** Told once the back end has the product in the cart. */
  onAdded?: (product: Product) => void;
};

/**
 * What the user can do with a product and the cart. The store shows a change at once, and takes it back if it
 * fails; `onAdded` and the nudge follow once it has arrived.
 */
export function useCartActions({ source, section, searchText, reportsItself, onAdded }: CartOrigin) {
  const change = useCartChange();
  const { authToken: token } = useAuth();
  const { pharmacyLocation } = useAppCommonData();
  const patient = useCurrentPatient();
  const promiseStock = useStockPromise();
  const cart = useSelector(pharmacyCartSelector);
  const [added, setAdded] = useState<Product>();
  /** The product for which the user has closed the nudge. */
  const [closedFor, setClosedFor] = useState('');

  const quantityOf = (sku: string) => quantityInCart(cart, sku);
  const place = () => ({
    pincode:
      pharmacyCartSelector(store.getState()).cartLocationDetails?.zipcode || pharmacyLocation?.pincode || '',
    isServiceable: pharmacyHomepageSelector(store.getState()).isPharmacyPincodeServiceable,
  });

  /** 0 takes the product out. */
  const setQuantity = ({ sku }: Product, quantity: number) =>
    change('UPDATE_CART_ITEM_QUANTITY', { medicineOrderCartLineItems: [{ medicineSKU: sku, quantity }] });

  /** Tells analytics, and the search that has shown it, of a product put into the cart. */
  function report(product: Product, search?: Attributes) {
    const state = store.getState();
    addPharmaItemToCart({
      ...place(),
      item: product.item,
      address: pharmacyHomepageSelector(state).addresses?.[0] ?? undefined,
      patient,
      context: { source, ...section },
      membership: pharmacyOrvanaAttributesSelector(state),
      search: search && { token, attributes: search },
    });
  }

  async function add(product: Product, search?: Attributes, quantity = 1) {
    const { sku } = product;
    const isNew = !quantityOf(sku);
    if (!reportsItself) report(product, search);
    const answer = await change('ADD_TO_CART', {
      medicineOrderCartLineItems: [{ medicineSKU: sku, quantity }],
    });
    if (!getCartItemQty(answer?.data?.medicineOrderCartLineItems, sku)) return;
    setClosedFor((closed) => (closed === sku ? closed : ''));
    // No other quantity is recommended to those who have just chosen one.
    if (isNew) setAdded(product);
    onAdded?.(product);
  }

  function hit({ sku }: Product) {
    if (searchText !== undefined) void callSearchHitApi(token, sku, searchText);
  }

  function step(product: Product, by: 1 | -1) {
    // The latest, not the drawn one: a second tap may come first.
    const quantity = quantityInCart(pharmacyCartSelector(store.getState()), product.sku) + by;
    if (quantity < 0 || (by > 0 && quantity > product.maxOrderQty)) return;
    hit(product);
    void setQuantity(product, quantity);
  }

  const isNudged =
    added &&
    closedFor !== added.sku &&
    quantityOf(added.sku) > 0 &&
    quantityOf(added.sku) < Math.min(added.suggestedQty, added.item.maxOrderQty || Infinity);

  return {
    quantityOf,
    isSaving: cart.serverCartLoading,
    add,
    report,
    setQuantity,
    hit,
    more: (product: Product) => step(product, 1),
    less: (product: Product) => step(product, -1),
    notify(product: Product) {
      hit(product);
      clevertapNotifyMe(product, place());
      promiseStock(product.name);
    },
    /** For `SuggestedQuantityNudge`: the product whose month's supply is recommended now. */
    nudge: isNudged
      ? {
          product: added,
          close() {
            setClosedFor(added.sku);
            setAdded(undefined);
          },
          setQuantity,
        }
      : undefined,
  };
}

export type CartActions = ReturnType<typeof useCartActions>;
