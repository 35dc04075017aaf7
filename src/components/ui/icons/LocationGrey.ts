// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LocationGrey = icon({ size: 'sm' }, { source: require('./location_grey.webp') });
