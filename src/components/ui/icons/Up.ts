// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Up = icon({ size: 'sm' }, { source: require('./up.webp') });
