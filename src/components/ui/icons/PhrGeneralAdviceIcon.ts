// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrGeneralAdviceIcon = icon(
  { size: 'md' },
  { source: require('./phr_general_advice_icon.webp') },
);
