// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreenClock = icon({}, { source: require('./green_clock.webp') });
