// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrderTrackerSmallIcon = icon(
  { size: 'lg' },
  { source: require('./order_tracker_small_icon.webp') },
);
