// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FilledCircleGreenIcon = icon({}, { source: require('./filled_circle_green_icon.webp') });
