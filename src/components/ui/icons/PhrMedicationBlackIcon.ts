// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrMedicationBlackIcon = icon(
  { size: 'md' },
  { source: require('./phr_medication_black_icon.webp') },
);
