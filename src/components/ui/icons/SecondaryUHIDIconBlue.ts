// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SecondaryUHIDIconBlue = icon(
  { size: 'md' },
  { source: require('./link-uhid/secondary_uhid_icon_blue/secondary_uhid_icon_blue.webp') },
);
