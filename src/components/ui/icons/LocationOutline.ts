// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LocationOutline = icon(
  { size: 'sm', iconName: 'locationOutlineIcon' },
  { source: require('./location_outline.webp') },
);
