// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ExpressSlotClock = icon({ size: 'sm' }, { source: require('./express_slot_clock.webp') });
