// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NetworkAverage = icon({}, { source: require('./network_average.webp') });
