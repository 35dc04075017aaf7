// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HealthConditionPhrIcon = icon(
  { size: 'sm' },
  { source: require('./health_condition_phr_icon.webp') },
);
