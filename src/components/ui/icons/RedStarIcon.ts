// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RedStarIcon = icon({ size: 'sm' }, { source: require('./red_star_icon.webp') });
