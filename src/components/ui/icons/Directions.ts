// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Directions = icon({ size: 'sm' }, { source: require('./directions.webp') });
