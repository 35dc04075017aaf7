// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrescriptionIcon = icon({ size: 'sm' }, { source: require('./prescription_icon.webp') });
