// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SearchNoResultIcon = icon({ source: require('./search_no_result_icon.webp'), size: 'md' });
