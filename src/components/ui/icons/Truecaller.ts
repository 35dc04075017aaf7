// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Truecaller = icon(
  { size: 'sm' },
  { source: require('./truecaller.webp'), resizeMode: 'contain' },
);
