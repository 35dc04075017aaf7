// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Location = icon(
  { size: 'sm', iconName: 'locationIcon' },
  { source: require('./location.webp') },
);
