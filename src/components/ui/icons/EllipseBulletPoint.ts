// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EllipseBulletPoint = icon({}, { source: require('./ellipse_bullet_point.webp') });
