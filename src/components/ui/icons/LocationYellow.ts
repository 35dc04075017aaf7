// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LocationYellow = icon({ size: 'sm' }, { source: require('./location_yellow.webp') });
