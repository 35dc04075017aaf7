// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MaleCircleIcon = icon(
  { size: 'md', resizeMode: 'contain' },
  { source: require('./male_circle_icon.webp') },
);
