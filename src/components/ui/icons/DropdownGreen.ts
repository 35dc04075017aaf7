// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DropdownGreen = icon(
  { size: 'sm', iconName: 'dropDownGreenIcon' },
  { source: require('./dropdown_green.webp') },
);
