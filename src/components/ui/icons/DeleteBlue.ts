// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DeleteBlue = icon({}, { source: require('./delete_blue.webp') });
