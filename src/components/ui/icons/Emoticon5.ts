// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Emoticon5 = icon({ size: 'sm' }, { source: require('./emoticon5.webp') });
