// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BackArrowWhite = icon(
  { style: { width: 25, height: 24 } },
  { source: require('./back_arrow_white.webp') },
);
