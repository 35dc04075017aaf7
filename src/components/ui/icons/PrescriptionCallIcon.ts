// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrescriptionCallIcon = icon(
  { size: 'sm' },
  { source: require('./prescription_call_icon.webp') },
);
