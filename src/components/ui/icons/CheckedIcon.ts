// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CheckedIcon = icon({ size: 'sm', iconName: 'checkedIcon' }, { source: require('./check.webp') });
