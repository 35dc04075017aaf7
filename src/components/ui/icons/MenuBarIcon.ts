// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MenuBarIcon = icon({ size: 'sm' }, { source: require('./menu_bar_icon.webp') });
