// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const PlusOrange = cachedIcon({ source: require('./plus_orange.webp') });
