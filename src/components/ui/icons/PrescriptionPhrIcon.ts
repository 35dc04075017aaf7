// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrescriptionPhrIcon = icon({ size: 'sm' }, { source: require('./prescription_phr_icon.webp') });
