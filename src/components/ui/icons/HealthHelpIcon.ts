// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HealthHelpIcon = icon(
  { size: 'sm', iconName: 'healthHelpIcon' },
  { source: require('./health_help_icon.webp') },
);
