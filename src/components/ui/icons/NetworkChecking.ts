// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NetworkChecking = icon({}, { source: require('./network_checking.webp') });
