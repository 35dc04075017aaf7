// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Pdf = icon({}, { source: require('./pdf.webp') });
