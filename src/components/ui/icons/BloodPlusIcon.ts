// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BloodPlusIcon = icon({}, { source: require('./blood_plus_icon.webp') });
