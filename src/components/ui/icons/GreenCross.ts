// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreenCross = icon({}, { source: require('./green_cross.webp') });
