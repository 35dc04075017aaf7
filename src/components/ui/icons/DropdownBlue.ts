// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DropdownBlue = icon(
  { size: 'sm', iconName: 'dropDownBlueIcon' },
  { source: require('@/images/signUp/dropdown_blue.webp') },
);
