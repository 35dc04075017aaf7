// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Gift = icon({ size: 'md' }, { source: require('./gift.webp') });
