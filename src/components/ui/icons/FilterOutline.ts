// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FilterOutline = icon(
  { iconName: 'filterOutlineIcon' },
  { source: require('./filter_outline.webp') },
);
