// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CheckUnselectedIcon = icon(
  { size: 'sm', iconName: 'checkUnselectedIcon' },
  { source: require('./un_check.webp') },
);
