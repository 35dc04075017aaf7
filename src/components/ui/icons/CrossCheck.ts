// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CrossCheck = icon({ size: 'lg' }, { source: require('./cross_check.webp') });
