// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ThumbsUpUnSelected = icon({ size: 'sm' }, { source: require('./thumbs_up_un_selected.webp') });
