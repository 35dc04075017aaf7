// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteArrowRight = icon(
  { style: { width: 7, height: 12 } },
  { source: require('./white_arrow_right.webp') },
);
