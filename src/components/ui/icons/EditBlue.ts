// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EditBlue = icon({}, { source: require('./edit_blue.webp') });
