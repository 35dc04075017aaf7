// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HospitalVisit = icon({ size: 'sm' }, { source: require('./hospital_visit.webp') });
