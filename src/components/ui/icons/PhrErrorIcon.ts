// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrErrorIcon = icon({ size: 'md' }, { source: require('./phr_error_icon.webp') });
