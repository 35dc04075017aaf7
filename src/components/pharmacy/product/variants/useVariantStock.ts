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

  const { answer: delivered } = useLoad(
    'ProductDetails_variantStock',
    async () => {
      const items = asked.map(({ sku }) => ({ sku, qty: 1 }));
      const { data } = await razEzazuvazADIr3({ items, pincode, lat: latitude, lng: longitude });
      if (!data.response?.length) return undefined;
      const existing = data.response.flatMap((group) => group.items).filter(({ exist }) => exist);
      return new Set(existing.map(({ sku }) => sku));
    },
    { key },
  );
  return delivered
    ? variants.map((variant) => ({ ...variant, isAvailable: delivered.has(variant.sku) }))
    : variants;
}
