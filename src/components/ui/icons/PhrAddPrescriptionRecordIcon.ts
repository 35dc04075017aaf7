// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrAddPrescriptionRecordIcon = icon(
  { size: 'md' },
  { source: require('./phr_add_prescription_record_icon.webp') },
);
