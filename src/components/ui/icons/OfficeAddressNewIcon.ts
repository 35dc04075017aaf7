// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OfficeAddressNewIcon = icon(
  { size: 'md' },
  { source: require('./office_address_new_icon.webp') },
);
