// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteArrowRightIcon = icon(
  { size: 'sm', iconName: 'whiteArrowRightIcon' },
  { source: require('./white_arrow_right_icon.webp') },
);
