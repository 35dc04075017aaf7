// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteSearchIcon = icon({ size: 'sm' }, { source: require('./white_search_icon.webp') });
