// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EditAddressIcon = icon(
  { style: { width: 15, height: 15 } },
  { source: require('./edit_address_icon.webp') },
);
