// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrDropdownBlueUpIcon = icon(
  { size: 'sm' },
  { source: require('./phr_dropdown_blue_up_icon.webp') },
);
