// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrSearchIcon = icon({ size: 'sm' }, { source: require('./phr_search_icon.webp') });
