// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ConsultGreen = icon({}, { source: require('./consult_green.webp') });
