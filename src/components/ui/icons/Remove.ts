// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Remove = icon({ size: 'sm', iconName: 'removeIcon' }, { source: require('./remove.webp') });
