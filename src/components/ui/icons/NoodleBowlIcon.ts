// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const NoodleBowlIcon = icon({}, { source: require('./noodle_bowl_icon.webp') });
