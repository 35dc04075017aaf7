// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Wait = icon({ style: { width: 30.03, height: 29.12 } }, { source: require('./wait.webp') });
