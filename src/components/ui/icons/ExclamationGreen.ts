// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ExclamationGreen = icon({}, { source: require('./exclamation_green.webp') });
