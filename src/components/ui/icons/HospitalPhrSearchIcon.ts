// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HospitalPhrSearchIcon = icon(
  { size: 'sm' },
  { source: require('./hospital_phr_search_icon.webp') },
);
