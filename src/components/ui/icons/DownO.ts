// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const DownO = icon({ size: 'sm' }, { source: require('./down_o.webp') });
