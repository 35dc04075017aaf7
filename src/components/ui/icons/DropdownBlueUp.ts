// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DropdownBlueUp = icon({ size: 'sm' }, { source: require('./dropdown_blue_up.webp') });
