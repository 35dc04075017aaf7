// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BowlIcon = icon({}, { source: require('./bowl_icon.webp') });
