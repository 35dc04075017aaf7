// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Department = icon({ size: 'sm' }, { source: require('./department.webp') });
