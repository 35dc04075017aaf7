// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrescriptionPad = icon({ size: 'md' }, { source: require('./prescription_pad.webp') });
