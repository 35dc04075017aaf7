// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const StarFillGreen = icon(
  { size: 'sm', iconName: 'startFilledIcon' },
  { source: require('./star_fill_green.webp') },
);
