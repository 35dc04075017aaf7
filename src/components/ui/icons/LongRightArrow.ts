// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LongRightArrow = icon({ size: 'sm' }, { source: require('./long_right_arrow.webp') });
