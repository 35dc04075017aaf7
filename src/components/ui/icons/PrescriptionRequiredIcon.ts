// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PrescriptionRequiredIcon = icon(
  { size: 'sm' },
  { source: require('./prescription_required_icon.webp') },
);
