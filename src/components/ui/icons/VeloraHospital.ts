// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VeloraHospital = icon({ size: 'md_l' }, { source: require('./velora_hospital.webp') });
