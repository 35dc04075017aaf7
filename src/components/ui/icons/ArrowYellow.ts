// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ArrowYellow = icon(
  { size: 'lg', iconName: 'arrowYellowIcon' },
  { source: require('./arrow_yellow.webp') },
);
