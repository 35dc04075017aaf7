// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FasterSubstitutes = icon({}, { source: require('./faster_substitutes.webp') });
