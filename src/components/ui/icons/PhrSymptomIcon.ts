// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrSymptomIcon = icon({ size: 'md' }, { source: require('./phr_symptom_icon.webp') });
