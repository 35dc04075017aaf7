// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AfternoonSelected = icon(
  { size: 'sm', iconName: 'afternoonSelectedIcon' },
  { source: require('./afternoon_selected.webp') },
);
