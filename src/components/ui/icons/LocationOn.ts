// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LocationOn = icon(
  { size: 'sm', iconName: 'locationOnIcon' },
  { source: require('./location_on.webp') },
);
