// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InfoIcon = icon({}, { source: require('./info_icon.webp') });
