// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PromoCashback = icon(
  { style: { width: 200, height: 75 } },
  { source: require('./promo_cashback.webp') },
);
