// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const LeftToggle = icon({ size: 'sm' }, { source: require('./left_toggle.webp') });
