// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrescriptionPhrSearchIcon = icon(
  { size: 'sm' },
  { source: require('./prescription_phr_search_icon.webp') },
);
