// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MorningUnselected = icon(
  { size: 'sm', iconName: 'morningUnselectedIcon' },
  { source: require('./morning_unselected.webp') },
);
