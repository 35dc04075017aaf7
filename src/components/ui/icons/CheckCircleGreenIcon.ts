// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CheckCircleGreenIcon = icon(
  { width: 20, height: 20 },
  { source: require('./check_circle_green_icon.webp') },
);
