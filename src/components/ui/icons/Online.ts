// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Online = icon({ style: { width: 19, height: 19 } }, { source: require('./online.webp') });
