// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GrayBellIcon = icon({ size: 'sm' }, { source: require('./gray_bell_icon.webp') });
