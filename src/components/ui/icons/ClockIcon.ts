// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ClockIcon = icon({ size: 'sm' }, { source: require('./clock_icon.webp') });
