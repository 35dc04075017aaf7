// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreenStarIcon = icon({ size: 'sm' }, { source: require('./green_star_icon.webp') });
