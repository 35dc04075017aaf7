// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CallRingIcon = icon({}, { source: require('./call_ring_icon.webp') });
