// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Pending = icon({ size: 'md' }, { source: require('./pending.webp') });
