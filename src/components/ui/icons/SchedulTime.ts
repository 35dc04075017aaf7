// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SchedulTime = icon({}, { source: require('./schedul_time.webp') });
