// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Sort = icon({ size: 'sm' }, { source: require('./sort.webp') });
