// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimeHistory = icon({}, { source: require('./time_history.webp') });
