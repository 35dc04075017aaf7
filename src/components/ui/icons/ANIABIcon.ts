// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ANIABIcon = icon({ size: 'sm' }, { source: require('./aniab_icon.webp') });
