// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GapTimeIcon = icon({}, { source: require('./gap_time_icon.webp') });
