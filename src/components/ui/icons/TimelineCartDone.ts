// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TimelineCartDone = icon({ size: 'sm' }, { source: require('./timeline_cart_done.webp') });
