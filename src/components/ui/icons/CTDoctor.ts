// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CTDoctor = icon({ size: 'sm_l' }, { source: require('./ct_doctor.webp') });
