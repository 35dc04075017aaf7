// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const StarEmptyGreen = icon(
  { size: 'sm', iconName: 'startEmptyGreenIcon' },
  { source: require('./star_empty_green.webp') },
);
