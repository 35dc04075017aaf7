// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrRestrictionBlackIcon = icon(
  { size: 'md' },
  { source: require('./phr_restriction_black_icon.webp') },
);
