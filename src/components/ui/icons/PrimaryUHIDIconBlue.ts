// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrimaryUHIDIconBlue = icon(
  { size: 'md' },
  { source: require('./link-uhid/primary_uhid_icon_blue/primary_uhid_icon_blue.webp') },
);
