// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EprescriptionOutline = icon({ size: 'sm' }, { source: require('./eprescription_outline.webp') });
