// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OfficeAddressIcon = icon({ size: 'sm' }, { source: require('./office_address_icon.webp') });
