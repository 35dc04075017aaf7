// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ClinicalDoc = icon({}, { source: require('./clinical_doc.webp') });
