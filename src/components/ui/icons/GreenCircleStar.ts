// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreenCircleStar = icon({ size: 'sm' }, { source: require('./green_circle_star.webp') });
