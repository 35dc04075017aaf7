// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RadioButtonIcon = icon(
  { size: 'sm', iconName: 'radioButtonIcon' },
  { source: require('./radio_button_icon.webp') },
);
