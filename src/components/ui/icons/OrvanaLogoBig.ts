// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrvanaLogoBig = icon(
  { size: 'md', resizeMode: 'contain' },
  { source: require('./orvana_logo_big.webp') },
);
