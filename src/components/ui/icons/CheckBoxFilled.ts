// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CheckBoxFilled = icon({ size: 'md' }, { source: require('./check_box_filled.webp') });
