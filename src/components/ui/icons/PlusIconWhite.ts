// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PlusIconWhite = icon({}, { source: require('./plus_icon_white.webp') });
