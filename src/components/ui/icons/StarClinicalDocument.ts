// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const StarClinicalDocument = icon(
  { size: 'sm' },
  { source: require('./star_clinical_document.webp') },
);
