// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ToggleOff = icon({ style: { width: 32, height: 32 } }, { source: require('./toggle_off.webp') });
