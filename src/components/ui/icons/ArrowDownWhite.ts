// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ArrowDownWhite = icon(
  { size: 'sm', iconName: 'arrowDownIcon' },
  { source: require('./arrow_down_white.webp') },
);
