// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LocationBlue = icon(
  { size: 'sm' },
  { source: require('./location_blue.webp'), resizeMode: 'contain' },
);
