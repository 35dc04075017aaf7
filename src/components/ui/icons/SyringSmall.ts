// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SyringSmall = icon({}, { source: require('./syring_small.webp') });
