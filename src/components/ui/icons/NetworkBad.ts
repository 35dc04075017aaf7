// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NetworkBad = icon({}, { source: require('./network_bad.webp') });
