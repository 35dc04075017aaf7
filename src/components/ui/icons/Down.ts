// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Down = icon({ size: 'sm' }, { source: require('./down.webp') });
