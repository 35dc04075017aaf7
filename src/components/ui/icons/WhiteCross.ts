// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteCross = icon({ size: 'sm' }, { source: require('./white_cross.webp') });
