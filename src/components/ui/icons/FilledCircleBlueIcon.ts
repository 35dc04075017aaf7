// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FilledCircleBlueIcon = icon({}, { source: require('./filled_circle_blue_icon.webp') });
