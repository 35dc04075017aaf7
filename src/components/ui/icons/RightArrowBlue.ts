// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RightArrowBlue = icon({}, { source: require('./right_arrow_blue.webp') });
