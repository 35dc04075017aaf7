// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VeloraPharmacyLogo = icon({ size: 'sm' }, { source: require('./velora_pharmacy_logo.webp') });
