// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreyStarIcon = icon({ size: 'sm' }, { source: require('./grey_star_icon.webp') });
