// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PercentOffBrownIcon = icon(
  { style: { width: 24, height: 24, resizeMode: 'contain' } },
  { source: require('./percent_off_brown_icon.webp') },
);
