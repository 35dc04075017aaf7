// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SyringLarge = icon({}, { source: require('./syring_large.webp') });
