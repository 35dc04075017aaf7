// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrMedicationIcon = icon({ size: 'md' }, { source: require('./phr_medication_icon.webp') });
