// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HospitalPhrIcon = icon({ size: 'sm' }, { source: require('./hospital_phr_icon.webp') });
