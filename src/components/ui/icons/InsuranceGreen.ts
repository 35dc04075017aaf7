// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const InsuranceGreen = icon({}, { source: require('./insurance_green.webp') });
