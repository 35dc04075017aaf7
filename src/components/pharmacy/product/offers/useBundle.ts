/*
 * Lets a user tick products that are bought together and put them into the pharmacy cart in one
 * request. The ticks live as a list of SKUs, from which the products are looked up on each render.
 * Adding skips what the cart already holds, then checks the answer to see which products really
 * arrived.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { reviewPageEnabled } from '@/helpers/analytics/pharmacyCart';
import { postCleverTapEvent } from '@/helpers/analytics/senders';
import { getCartItemQty } from '@/helpers/pharmacy/shipments';
import { pharmacyOrvanaAttributesSelector } from '@/store/orvanaMembership/slice';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { store } from '@/store/store';
import { useCartChange } from '../../cart/shared/useCartChange';
import type { BundleItem } from '../related/useBoughtTogether';

/**
 * Reads the store directly, not through a hook, because it runs in a press and not during render.
 * A missing special price leaves its field out of the event.
 */
function reportAdded({ sku, name, price, specialPrice }: BundleItem) {
  const state = store.getState();
  const { cartLocationDetails: place } = pharmacyCartSelector(state);
  const membership = pharmacyOrvanaAttributesSelector(state);
  postCleverTapEvent('Pharmacy Add to Cart', {
    'Nav src': 'Frequently Bought Together',
    sku,
    name,
    price,
    ...(specialPrice && { special_price: specialPrice }),
    quantity: 1,
    'Orvana Member': membership['Orvana Membership Added'],
    'Orvana Membership Value': membership['Orvana Membership Value'] || 0,
    City: place?.city ?? '',
    Pincode: place?.zipcode ?? '',
    'ROS enabled': reviewPageEnabled(),
  });
}

/** Which of the products that are bought together the user takes: all, until they say otherwise. */
export function useBundle(items: readonly BundleItem[], onAdded: () => void) {
  const change = useCartChange();
  const cart = useSelector(pharmacyCartSelector);
  // The initialiser runs on the first render only, so products that come later start unticked.
  const [chosen, setChosen] = useState(() => items.map(({ sku }) => sku));
  const [isAdded, setIsAdded] = useState(false);
  // In the order in which they were ticked, as the cart lists them.
  const ticked = chosen.flatMap((sku) => items.filter((item) => item.sku === sku));

  async function add() {
    // Products that the cart holds already keep their quantity.
    const missing = ticked.filter(({ sku }) => !getCartItemQty(cart.serverCartItems, sku));
    if (!missing.length) return;
    missing.forEach(reportAdded);
    const lines = missing.map(({ sku }) => ({ medicineSKU: sku, quantity: 1 }));
    const answer = await change('ADD_TO_CART', { medicineOrderCartLineItems: lines });
    const held = answer?.data?.medicineOrderCartLineItems;
    // Counts only what the answer's cart lines hold. With two products missing and one accepted,
    // onAdded still runs, but isAdded stays false.
    const added = missing.filter(({ sku }) => getCartItemQty(held, sku));
    if (!added.length) return;
    setIsAdded(added.length === missing.length);
    onAdded();
  }

  return {
    ticked,
    isTicked: ({ sku }: BundleItem) => chosen.includes(sku),
    toggle({ sku }: BundleItem) {
      // Any change of the ticks makes the earlier success out of date.
      setIsAdded(false);
      // Ticking again appends: A, B, C becomes B, C, A once A is unticked and ticked.
      setChosen(chosen.includes(sku) ? chosen.filter((other) => other !== sku) : [...chosen, sku]);
    },
    isAdded,
    isOff: cart.serverCartLoading || !ticked.length,
    add,
  };
}
