// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PendingIcon = icon({ size: 'sm' }, { source: require('./pending_icon.webp') });
