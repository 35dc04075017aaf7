// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimePrickIcon = icon({}, { source: require('./time_prick_icon.webp') });
