// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Emoticon1 = icon({ size: 'sm' }, { source: require('./emoticon1.webp') });
