// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Afternoon = icon(
  { size: 'sm', iconName: 'afterNoonIcon' },
  { source: require('./afternoon.webp') },
);
