// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrangeBellIcon = icon({ size: 'sm' }, { source: require('./orange_bell_icon.webp') });
