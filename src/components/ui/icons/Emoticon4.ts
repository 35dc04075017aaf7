// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Emoticon4 = icon({ size: 'sm' }, { source: require('./emoticon4.webp') });
