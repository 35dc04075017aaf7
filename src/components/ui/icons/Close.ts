// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Close = icon({}, { source: require('./close.webp') });
