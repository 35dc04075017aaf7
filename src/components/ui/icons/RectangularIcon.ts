// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RectangularIcon = icon({}, { source: require('./rectangular_icon.webp') });
