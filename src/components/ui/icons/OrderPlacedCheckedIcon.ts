// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrderPlacedCheckedIcon = icon(
  { size: 'lg' },
  { source: require('./order_placed_checked_icon.webp') },
);
