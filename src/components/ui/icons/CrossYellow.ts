// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CrossYellow = icon({ size: 'sm' }, { source: require('./cross_yellow.webp') });
