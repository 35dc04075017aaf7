// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreyBellIcon = icon({ size: 'sm' }, { source: require('./grey_bell_icon.webp') });
