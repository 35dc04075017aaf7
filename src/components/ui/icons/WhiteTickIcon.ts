// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteTickIcon = icon(
  { size: 'sm', iconName: 'tickIcon' },
  { source: require('./white_tick_icon.webp') },
);
