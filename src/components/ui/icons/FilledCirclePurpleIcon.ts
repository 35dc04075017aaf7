// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const FilledCirclePurpleIcon = icon({}, { source: require('./filled_circle_purple_icon.webp') });
