// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ChevronBottomIcon = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./chevron_bottom_icon.webp') },
);
