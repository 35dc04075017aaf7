// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HealthConditionPhrSearchIcon = icon(
  { size: 'sm' },
  { source: require('./health_condition_phr_search_icon.webp') },
);
