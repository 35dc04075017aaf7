// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Disease = icon({ size: 'sm' }, { source: require('./disease.webp') });
