// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const EmptySlot = icon({ size: 'lg' }, { source: require('./empty_slot.webp') });
