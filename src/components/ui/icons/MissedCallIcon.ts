// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MissedCallIcon = icon({ size: 'lg' }, { source: require('./missed_call_icon.webp') });
