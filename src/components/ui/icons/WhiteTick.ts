// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteTick = icon(
  { size: 'lg', iconName: 'whiteTickIcon' },
  { source: require('./white_tick.webp') },
);
