// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Emergency = icon({ style: { width: 21, height: 29 } }, { source: require('./emergency.webp') });
