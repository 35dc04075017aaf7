// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Processed = icon({ size: 'sm' }, { source: require('./processed.webp') });
