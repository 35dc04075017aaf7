// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrAddInsuranceRecordIcon = icon(
  { size: 'md' },
  { source: require('./phr_add_insurance_record_icon.webp') },
);
