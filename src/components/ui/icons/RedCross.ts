// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RedCross = icon({}, { source: require('./red_cross.webp') });
