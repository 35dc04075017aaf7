// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrRestrictionIcon = icon({ size: 'md' }, { source: require('./phr_restriction_icon.webp') });
