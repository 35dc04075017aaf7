// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DisabledTickIcon = icon({ size: 'sm' }, { source: require('./disabled_tick_icon.webp') });
