// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const StarYellowSimple = icon({ size: 'sm' }, { source: require('./star_yellow_simple.webp') });
