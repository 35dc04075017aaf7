// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrAddTestRecordIcon = icon(
  { size: 'md' },
  { source: require('./phr_add_test_record_icon.webp') },
);
