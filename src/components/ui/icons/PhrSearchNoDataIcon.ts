// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrSearchNoDataIcon = icon(
  { size: 'sm' },
  { source: require('./phr_search_no_data_icon.webp') },
);
