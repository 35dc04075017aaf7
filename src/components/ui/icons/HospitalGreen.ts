// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const HospitalGreen = icon({}, { source: require('./hospital_green.webp') });
