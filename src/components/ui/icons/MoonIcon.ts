// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MoonIcon = icon({}, { source: require('./moon_icon.webp') });
