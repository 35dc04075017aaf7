// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ClinicalPrescription = icon({}, { source: require('./clinical_prescription.webp') });
