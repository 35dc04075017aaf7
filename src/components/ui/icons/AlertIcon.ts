// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const AlertIcon = icon({ style: { width: 25, height: 25 } }, { source: require('./alert_icon.webp') });
