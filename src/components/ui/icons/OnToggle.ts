// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OnToggle = icon({ size: 'sm' }, { source: require('./on_toggle.webp') });
