// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SunIcon = icon({}, { source: require('./sun_icon.webp') });
