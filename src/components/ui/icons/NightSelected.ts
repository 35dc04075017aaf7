// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NightSelected = icon(
  { size: 'sm', iconName: 'nightSelectedIcon' },
  { source: require('./night_selected.webp') },
);
