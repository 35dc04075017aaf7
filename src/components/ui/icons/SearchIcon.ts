// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SearchIcon = icon(
  { style: { width: 23, height: 23 } },
  { source: require('./search_icon.webp'), resizeMode: 'contain' },
);
