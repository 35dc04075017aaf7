// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CovidRiskLevel = icon(
  { size: 'md', iconName: 'covidRiskLevelIcon' },
  { source: require('./covid_risk_level.webp') },
);
