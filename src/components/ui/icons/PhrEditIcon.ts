// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrEditIcon = icon({ size: 'md' }, { source: require('./phr_edit_icon.webp') });
