// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LabTestPhrSearchIcon = icon(
  { size: 'md' },
  { source: require('./lab_test_phr_search_icon.webp') },
);
