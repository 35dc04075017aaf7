// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BlueCross = icon({}, { source: require('./blue_cross.webp'), resizeMode: 'contain' });
