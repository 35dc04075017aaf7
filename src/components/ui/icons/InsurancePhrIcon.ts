// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InsurancePhrIcon = icon({ size: 'sm' }, { source: require('./insurance_phr_icon.webp') });
