// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AfternoonUnselected = icon(
  { size: 'sm', iconName: 'afternoonUnselectedIcon' },
  { source: require('./afternoon_unselected.webp') },
);
