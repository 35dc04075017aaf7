// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PhrRemoveBlueIcon = icon({ size: 'md' }, { source: require('./phr_remove_blue_icon.webp') });
