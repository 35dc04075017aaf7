// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SmallWhiteCross = icon({ size: 'sm' }, { source: require('./small_white_cross.webp') });
