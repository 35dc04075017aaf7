// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AlertWhiteIcon = icon(
  { style: { width: 25, height: 25 } },
  { source: require('./alert_white_icon.webp') },
);
