// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UnCheckIcon = icon(
  { style: { width: 18, height: 18 }, iconName: 'unCheckIcon' },
  { source: require('./un_check_icon.webp') },
);
