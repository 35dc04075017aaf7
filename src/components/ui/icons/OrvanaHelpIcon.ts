// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrvanaHelpIcon = icon(
  { size: 'sm', iconName: 'orvanaHelpIcon' },
  { source: require('./orvana_help_icon.webp') },
);
