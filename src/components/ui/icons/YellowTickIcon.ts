// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const YellowTickIcon = icon({ size: 'sm' }, { source: require('./yellow_tick_icon.webp') });
