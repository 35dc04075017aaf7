// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VeloraPharmacyIcon = icon({ size: 'md' }, { source: require('./velora_pharmacy_icon.webp') });
