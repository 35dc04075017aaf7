// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MorningSelected = icon(
  { size: 'sm', iconName: 'morningSelectedIcon' },
  { source: require('./morning_selected.webp') },
);
