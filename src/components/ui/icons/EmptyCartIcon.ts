// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EmptyCartIcon = icon(
  { style: { width: 113, height: 103 } },
  { source: require('./empty_cart_icon.webp') },
);
