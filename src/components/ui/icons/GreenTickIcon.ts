// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreenTickIcon = icon(
  { size: 'sm', iconName: 'greenTickIcon' },
  { source: require('./green_tick_icon.webp') },
);
