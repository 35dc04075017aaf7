// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RemoveIcon = icon(
  { size: 'sm', iconName: 'removeIcon' },
  { source: require('./cross_yellow.webp') },
);
