// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EllipseCircle = icon(
  { size: 'md', resizeMode: 'contain' },
  { source: require('./ellipse_circle.webp') },
);
