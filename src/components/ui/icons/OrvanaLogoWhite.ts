// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrvanaLogoWhite = icon(
  { size: 'md', resizeMode: 'contain' },
  { source: require('./orvana_logo_white.webp') },
);
