// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CallIcon = icon({}, { source: require('./call_icon.webp') });
