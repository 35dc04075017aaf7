// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Emoticon3 = icon({ size: 'sm' }, { source: require('./emoticon3.webp') });
