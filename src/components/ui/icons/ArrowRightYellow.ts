// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ArrowRightYellow = icon({ size: 'sm' }, { source: require('./arrow_right_yellow.webp') });
