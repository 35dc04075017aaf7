// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ArrowUpWhite = icon(
  { size: 'sm', iconName: 'arrowUpIcon' },
  { source: require('./arrow_up_white.webp') },
);
