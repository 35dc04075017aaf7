// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const WhiteHospital = icon({ size: 'sm' }, { source: require('./white_hospital.webp') });
