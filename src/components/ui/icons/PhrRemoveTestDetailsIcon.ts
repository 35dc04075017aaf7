// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrRemoveTestDetailsIcon = icon(
  { size: 'md' },
  { source: require('./phr_remove_test_details_icon.webp') },
);
