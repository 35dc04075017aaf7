// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FemaleCircleIcon = icon(
  { size: 'md', resizeMode: 'contain' },
  { source: require('./female_circle_icon.webp') },
);
