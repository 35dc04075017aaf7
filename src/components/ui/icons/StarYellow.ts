// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const StarYellow = icon({ size: 'sm' }, { source: require('./star_yellow.webp') });
