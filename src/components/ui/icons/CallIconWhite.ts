// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CallIconWhite = icon({}, { source: require('./white_call_rider_icon.webp') });
