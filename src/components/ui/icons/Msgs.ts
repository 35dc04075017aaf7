// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Msgs = icon({ style: { width: 27, height: 28 } }, { source: require('./msgs.webp') });
