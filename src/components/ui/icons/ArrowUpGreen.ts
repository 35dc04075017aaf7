// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ArrowUpGreen = icon(
  { style: { width: 12, height: 12, margin: 6 }, resizeMode: 'contain' },
  { source: require('./arrow_up_green.webp') },
);
