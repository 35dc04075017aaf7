// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const MinusOrange = cachedIcon({ source: require('./minus_orange.webp') });
