// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrimaryUHIDIconWhite = icon(
  { size: 'md' },
  { source: require('./link-uhid/primary_uhid_icon_white/primary_uhid_icon_white.webp') },
);
