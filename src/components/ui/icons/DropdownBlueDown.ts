// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DropdownBlueDown = icon({ size: 'sm' }, { source: require('./dropdown_blue_down.webp') });
