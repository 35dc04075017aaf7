// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CTPrescription = icon({ size: 'sm_l' }, { source: require('./ct_prescription.webp') });
