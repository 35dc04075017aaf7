// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UnCheck = icon({ size: 'sm' }, { source: require('./un_check.webp') });
