// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const StarEmpty = icon(
  { size: 'sm', iconName: 'starEmptyIcon' },
  { source: require('./star_empty.webp') },
);
