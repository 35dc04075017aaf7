// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Filter = icon({ size: 'sm', iconName: 'filterIcon' }, { source: require('./filter.webp') });
