// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BarChar = icon({ size: 'sm' }, { source: require('./bar_char.webp') });
