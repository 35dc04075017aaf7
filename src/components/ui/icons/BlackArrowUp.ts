// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BlackArrowUp = icon({ size: 'sm' }, { source: require('./black_arrow_up.webp') });
