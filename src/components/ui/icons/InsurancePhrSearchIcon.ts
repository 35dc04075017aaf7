// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InsurancePhrSearchIcon = icon(
  { size: 'sm' },
  { source: require('./insurance_phr_search_icon.webp') },
);
