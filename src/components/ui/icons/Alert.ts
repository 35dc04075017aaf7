// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Alert = icon({ style: { width: 22, height: 20 } }, { source: require('./alert.webp') });
