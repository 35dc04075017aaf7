// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ArrowLeft = icon(
  { size: 'sm', iconName: 'arrowLeftIcon' },
  { source: require('./arrow_left.webp') },
);
