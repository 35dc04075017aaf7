// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SearchGreenIcon = icon({ source: require('./search_green_icon.webp'), size: 'md' });
