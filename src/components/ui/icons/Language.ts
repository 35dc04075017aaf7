// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Language = icon({}, { source: require('./language.webp') });
