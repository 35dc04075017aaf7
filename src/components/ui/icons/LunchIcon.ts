// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LunchIcon = icon({}, { source: require('./lunch_icon.webp') });
