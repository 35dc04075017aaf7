// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NetworkGood = icon({}, { source: require('./network_good.webp') });
