// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NightUnselected = icon(
  { size: 'sm', iconName: 'nightUnselectedIcon' },
  { source: require('./night_unselected.webp') },
);
