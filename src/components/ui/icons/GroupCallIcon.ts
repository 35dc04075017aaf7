// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const GroupCallIcon = icon({}, { source: require('./group_call_icon.webp') });
