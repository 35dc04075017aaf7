// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Specialist = icon({}, { source: require('./specialist.webp') });
