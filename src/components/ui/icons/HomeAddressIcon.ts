// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HomeAddressIcon = icon({ size: 'sm' }, { source: require('./home_address_icon.webp') });
