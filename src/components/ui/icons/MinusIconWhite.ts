// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MinusIconWhite = icon({}, { source: require('./minus_icon_white.webp') });
