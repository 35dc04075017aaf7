// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrAllergyBlackIcon = icon({ size: 'md' }, { source: require('./phr_allergy_black_icon.webp') });
