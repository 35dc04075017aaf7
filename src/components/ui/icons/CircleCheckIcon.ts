// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CircleCheckIcon = icon(
  { style: { width: 18, height: 18 } },
  { source: require('./circle_check_icon.webp') },
);
