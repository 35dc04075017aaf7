import { CareCashbackBanner } from './CareCashbackBanner';
import type { Product } from './model';
import { useCashbackText } from './useCashback';

/** What a member gets back on a product. */
export function ProductCashback({ product }: { product: Product }) {
  const text = useCashbackText(product);
  return text ? <CareCashbackBanner bannerText={text} /> : null;
}
