// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BlackArrowDown = icon({ size: 'sm' }, { source: require('./black_arrow_down.webp') });
