// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LocationOff = icon(
  { size: 'sm', iconName: 'locationOff' },
  { source: require('./location_off.webp') },
);
