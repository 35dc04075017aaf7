// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimeBlueIcon = icon(
  { style: { width: 24, height: 24, resizeMode: 'contain' } },
  { source: require('./time_blue_icon.webp') },
);
