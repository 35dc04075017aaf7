// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrAddHospitalizationRecordIcon = icon(
  { size: 'md' },
  { source: require('./phr_add_hospitalization_record_icon.webp') },
);
