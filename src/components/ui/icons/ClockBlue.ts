// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ClockBlue = icon({ size: 'sm' }, { source: require('./clock_blue.webp') });
