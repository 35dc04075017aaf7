// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const Toggle = icon({ size: 'sm' }, { source: require('./toggle.webp') });
