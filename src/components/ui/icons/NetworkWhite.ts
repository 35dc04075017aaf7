// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NetworkWhite = icon(
  { style: { width: 16, height: 13 } },
  { source: require('./network_white.webp') },
);
