// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrvanaLogo = icon(
  { size: 'sm', resizeMode: 'contain' },
  { source: require('./orvana_logo.webp') },
);
