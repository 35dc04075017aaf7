// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Check = icon({ size: 'sm' }, { source: require('./check.webp') });
