// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ArrowRight = icon({ size: 'sm' }, { source: require('./arrow_right.webp') });
