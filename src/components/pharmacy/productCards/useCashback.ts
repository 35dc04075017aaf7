import { useSelector } from 'react-redux';
import { calculateCashbackForItem } from '@/helpers/payments/healthCredits';
import { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import type { Product } from './model';

type Bought = { type?: string | null; subCategory?: string | null; sku?: string | null };

/** What members get back on a product, in health credits; nothing until home of the pharmacy has loaded the plan. */
export function useCashback(price: number, { type, subCategory, sku }: Bought) {
  const { orvanaCashback } = useSelector(orvanaMembershipSelector);
  return calculateCashbackForItem(price, type, subCategory, sku, orvanaCashback ?? {});
}

/** The cashback as a card shows it. */
export function useCashbackText(product: Product) {
  const { price, specialPrice, productType: type, subCategory, sku } = product;
  const cashback = useCashback(specialPrice || price, { type, subCategory, sku });
  return cashback ? `cashback: ${cashback} HCs` : '';
}
