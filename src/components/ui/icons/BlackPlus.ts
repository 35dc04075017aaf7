// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BlackPlus = icon({}, { source: require('./black_plus.webp') });
