// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RedBellIcon = icon({ size: 'sm' }, { source: require('./red_bell_icon.webp') });
