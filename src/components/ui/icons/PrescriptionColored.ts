// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrescriptionColored = icon({ size: 'sm' }, { source: require('./prescription_colored.webp') });
