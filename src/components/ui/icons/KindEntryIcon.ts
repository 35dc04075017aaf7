// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const KindEntryIcon = icon({}, { source: require('./kind_entry_icon.webp') });
