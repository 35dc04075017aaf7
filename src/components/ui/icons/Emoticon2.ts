// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Emoticon2 = icon({ size: 'sm' }, { source: require('./emoticon2.webp') });
