import { useState } from 'react';
import { useSelector } from 'react-redux';
import { razEzazuvazADIr3 } from '@/api/delivery';
import { useLoad } from '@/helpers/useLoad';
import { placeOfCart } from '../../places/placeOfCart';
import { variantsToCheck, type Variant } from './model';

/** The variants, with whether each can be delivered. Until that is known the catalogue's word counts. */
export function useVariantStock(variants: readonly Variant[], currentSku: string) {
  const { pincode, latitude = 0, longitude = 0 } = useSelector(placeOfCart);
  const asked = variantsToCheck(variants, currentSku);
  const key = asked.length ? `${currentSku} ${pincode}` : '';

  // What was known of a variant stays while it is asked about again.
  const [delivered, setDelivered] = useState<ReadonlyMap<string, boolean>>(new Map());
  useLoad(
    'ProductDetails_variantStock',
    async () => {
      const items = asked.map(({ sku }) => ({ sku, qty: 1 }));
      const { data } = await razEzazuvazADIr3({ items, pincode, lat: latitude, lng: longitude });
      if (!data.response?.length) return [];
      const existing = data.response.flatMap(({ items: group = [] }) => group).filter(({ exist }) => exist);
      return asked.map(({ sku }) => [sku, existing.some((one) => one.sku === sku)] as const);
    },
    { key, onAnswer: (answer) => setDelivered(new Map([...delivered, ...answer])) },
  );
  return variants.map((variant) => ({
    ...variant,
    isAvailable: delivered.get(variant.sku) ?? variant.isAvailable,
  }));
}
