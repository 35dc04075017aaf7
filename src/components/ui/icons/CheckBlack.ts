// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CheckBlack = icon({}, { source: require('./check_black.webp') });
