// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TriangleGreyBulletPoint = icon(
  { size: 'sm' },
  { source: require('./triangle_grey_bullet_point.webp') },
);
