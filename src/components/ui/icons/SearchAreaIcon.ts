// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SearchAreaIcon = icon({ size: 'sm' }, { source: require('./search_area_icon.webp') });
