// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrangeCross = icon({ size: 'sm' }, { source: require('./orange_cross.webp') });
