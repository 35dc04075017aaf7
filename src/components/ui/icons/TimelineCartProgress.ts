// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimelineCartProgress = icon(
  { size: 'sm' },
  { source: require('./timeline_cart_progress.webp') },
);
