// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Copy = icon({ size: 'sm', iconName: 'copyIcon' }, { source: require('./copy.webp') });
