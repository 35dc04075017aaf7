// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const VectorBlue = icon({}, { source: require('./vector_blue.webp') });
