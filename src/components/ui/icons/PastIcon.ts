// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PastIcon = icon({}, { source: require('./past_icon.webp') });
