// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrFamilyHistoryIcon = icon(
  { size: 'md' },
  { source: require('./phr_family_history_icon.webp') },
);
