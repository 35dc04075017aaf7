// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrCloseIcon = icon({ size: 'md' }, { source: require('./phr_close_icon.webp') });
