// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const BlueTick = icon({ size: 'sm' }, { source: require('./blue_tick.webp') });
