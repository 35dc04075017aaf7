// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const RoundGreenTickIcon = icon({ size: 'md' }, { source: require('./round_green_tick_icon.webp') });
