// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrAddTestDetailsIcon = icon(
  { size: 'md' },
  { source: require('./phr_add_test_details_icon.webp') },
);
