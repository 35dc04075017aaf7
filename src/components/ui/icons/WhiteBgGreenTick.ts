// Written by scripts/icons from its catalogue.
import { cachedIcon } from './cachedIcon';

export const WhiteBgGreenTick = cachedIcon({}, { source: require('./white_bg_green_tick.webp') });
