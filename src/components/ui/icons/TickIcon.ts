// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TickIcon = icon({ size: 'sm' }, { source: require('./tick_icon.webp') });
