// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrMedicalIcon = icon({ size: 'md' }, { source: require('./phr_medical_icon.webp') });
