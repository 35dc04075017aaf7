// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EmptyCircleIcon = icon({}, { source: require('./empty_circle_icon.webp') });
