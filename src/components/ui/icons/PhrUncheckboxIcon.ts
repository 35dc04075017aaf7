// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrUncheckboxIcon = icon({ size: 'md' }, { source: require('./phr_uncheckbox_icon.webp') });
