// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OneTapConsult = icon({}, { source: require('./one_tap_consult.webp') });
