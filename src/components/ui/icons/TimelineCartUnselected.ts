// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimelineCartUnselected = icon(
  { size: 'sm' },
  { source: require('./timeline_cart_unselected.webp') },
);
