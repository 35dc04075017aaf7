// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SearchDarkPhrIcon = icon({}, { source: require('./search_dark_phr_icon.webp') });
