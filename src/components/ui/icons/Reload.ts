// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Reload = icon({ size: 'sm', iconName: 'reloadIcon' }, { source: require('./reload.webp') });
