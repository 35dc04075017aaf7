// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AlertRed = icon({ style: { width: 22, height: 20 } }, { source: require('./alert_red.webp') });
