// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FilledCircleIcon = icon({}, { source: require('./filled_circle_icon.webp') });
