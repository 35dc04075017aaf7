// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OffToggle = icon({ size: 'sm' }, { source: require('./off_toggle.webp') });
