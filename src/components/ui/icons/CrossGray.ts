// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CrossGray = icon({ size: 'sm' }, { source: require('./cross_gray.webp') });
