// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CheckBox = icon({ size: 'md' }, { source: require('./check_box.webp') });
