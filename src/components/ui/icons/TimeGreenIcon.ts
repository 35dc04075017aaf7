// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimeGreenIcon = icon(
  { style: { width: 24, height: 24, resizeMode: 'contain' } },
  { source: require('./time_green_icon.webp') },
);
