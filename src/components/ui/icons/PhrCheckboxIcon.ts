// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrCheckboxIcon = icon({ size: 'md' }, { source: require('./phr_checkbox_icon.webp') });
