// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CrossWithCircle = icon(
  { style: { width: 18, height: 18 } },
  { source: require('./cross_with_circle.webp') },
);
