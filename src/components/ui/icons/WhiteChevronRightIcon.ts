// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteChevronRightIcon = icon(
  { size: 'sm' },
  { source: require('./white_chevron_right_icon.webp') },
);
