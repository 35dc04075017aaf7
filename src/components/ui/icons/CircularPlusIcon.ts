// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CircularPlusIcon = icon({}, { source: require('./circular_plus_icon.webp') });
