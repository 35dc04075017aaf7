// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BlueDotIcon = icon(
  { style: { width: 5, height: 5 } },
  { source: require('./blue_dot_icon.webp') },
);
