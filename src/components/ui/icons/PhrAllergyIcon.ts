// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrAllergyIcon = icon({ size: 'md' }, { source: require('./phr_allergy_icon.webp') });
