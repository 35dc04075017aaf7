// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LockIcon = icon({}, { source: require('./lock_icon.webp') });
