// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LinkedUhidIcon = icon({ size: 'sm' }, { source: require('./linked_uhid_icon.webp') });
