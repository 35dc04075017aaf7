// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const UpOrange = icon({ size: 'sm' }, { source: require('./up_orange.webp') });
