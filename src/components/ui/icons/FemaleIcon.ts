// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FemaleIcon = icon(
  { size: 'md', resizeMode: 'contain' },
  { source: require('./female_icon.webp') },
);
