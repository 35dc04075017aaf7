// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HospitalVisitPlus = icon({ size: 'sm' }, { source: require('./hospital_visit_plus.webp') });
