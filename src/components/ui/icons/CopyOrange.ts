// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CopyOrange = icon({ size: 'sm' }, { source: require('./copy_orange.webp') });
