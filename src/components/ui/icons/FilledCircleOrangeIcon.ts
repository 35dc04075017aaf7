// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FilledCircleOrangeIcon = icon({}, { source: require('./filled_circle_orange_icon.webp') });
