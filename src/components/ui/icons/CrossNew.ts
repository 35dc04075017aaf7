// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CrossNew = icon({ style: { width: 12, height: 12 } }, { source: require('./cross_new.webp') });
