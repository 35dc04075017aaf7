// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GreenCircleTick = icon({ size: 'sm' }, { source: require('./green_circle_tick.webp') });
