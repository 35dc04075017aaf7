import { memberCashback } from '../core/membership.ts';
import { productOf, type Product } from './catalogue.ts';

const wipes = productOf('ambeeloo-baby-wipes-72-wipes')!;

/**
 * What members get back, in percent: by type of product, by sub-category of a type, and for single products. The most
 * particular one counts.
 */
export const cashbackPercentages: Record<string, number | undefined> = {
  PHARMA: memberCashback,
  PL: memberCashback,
  FMCG: memberCashback,
  'FMCG~Baby Care': 10,
  [`FMCG~Baby Care~${wipes.sku}`]: 0,
};

export function cashbackOn({ type, category, sku }: Product) {
  const ofType = type.toUpperCase();
  const keys = [`${ofType}~${category}~${sku}`, `${ofType}~${category}`, ofType];
  return keys.map((key) => cashbackPercentages[key]).find((percentage) => percentage !== undefined) ?? 0;
}
