// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NABLIcon = icon({ size: 'sm' }, { source: require('./nabl_icon.webp') });
