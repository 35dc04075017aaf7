// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Morning = icon({ size: 'sm', iconName: 'morningIcon' }, { source: require('./morning.webp') });
