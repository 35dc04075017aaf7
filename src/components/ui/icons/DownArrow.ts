// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DownArrow = icon({ size: 'sm' }, { source: require('./down_arrow.webp') });
