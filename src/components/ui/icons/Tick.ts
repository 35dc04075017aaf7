// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Tick = icon({}, { source: require('./tick.webp') });
