// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const YellowStarIcon = icon({ size: 'sm' }, { source: require('./yellow_star_icon.webp') });
