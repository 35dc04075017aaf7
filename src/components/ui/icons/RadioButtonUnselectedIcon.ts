// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RadioButtonUnselectedIcon = icon(
  { size: 'sm', iconName: 'radioButtonUnselectedIcon' },
  { source: require('./radio_button_unselected_icon.webp') },
);
