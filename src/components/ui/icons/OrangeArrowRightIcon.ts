// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrangeArrowRightIcon = icon(
  { size: 'sm', iconName: 'orangeArrowRightIcon' },
  { source: require('./orange_arrow_right_icon.webp') },
);
