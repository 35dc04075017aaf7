// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrescriptionSample = icon({ size: 'lg' }, { source: require('./prescription_sample.webp') });
